import { spawnSync } from 'node:child_process'
import { fileURLToPath } from 'node:url'
import { findChromium, installChromium } from './chromium.mjs'
import { installDependencies } from './dependencies.mjs'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))
installDependencies()
if (!findChromium()) installChromium()

const checks = [
  ['npx', 'prettier', '--check', '.'],
  ['npm', 'run', 'types'],
  ['npm', 'run', 'lint'],
  ['npx', 'vitest', 'run'],
  ['npx', 'playwright', 'test'],
  ['npm', 'run', 'sizes'],
]
for (const [command, ...args] of checks) {
  console.log(`\n> ${[command, ...args].join(' ')}`)
  const { status } = spawnSync(command, args, { stdio: 'inherit' })
  if (status !== 0) process.exit(status ?? 1)
}
