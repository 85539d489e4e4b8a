import { spawnSync } from 'node:child_process'
import { fileURLToPath } from 'node:url'
import { findChromium, provideHeadlessShell } from './chromium.mjs'
import { installDependencies } from './dependencies.mjs'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))
installDependencies()
if (!findChromium() && !(await provideHeadlessShell())) {
  console.error(
    '\n  The tests need a browser: install Chromium or Chrome, or set CHROMIUM to the path of one.\n',
  )
  process.exit(1)
}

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
