/*
 * Runs the project's checks one after another and ends at the first failure with that check's exit
 * code. Before that it makes sure of a usable folder, the dependencies and a browser, whose path
 * the checks inherit as `CHROMIUM`.
 */
import { spawnSync } from 'node:child_process'
import { fileURLToPath } from 'node:url'
import { findChromium, findOldChromium, isRecent, provideHeadlessShell } from './chromium.mjs'
import { installDependencies } from './dependencies.mjs'

const folder = fileURLToPath(new URL('..', import.meta.url))
// With other characters in the path, Vitest can't replace modules, and may wait for them without end.
const [oddCharacter] = /[^\w/\\:.,;~!$&+=@-]/u.exec(folder) ?? []
if (oddCharacter) {
  console.error(`\n  The tests don't work in a folder whose path has "${oddCharacter}": ${folder}\n`)
  process.exit(1)
}

process.chdir(folder)
installDependencies()
/**
 * An old browser is the last resort, after the attempt to provide a headless shell.
 */
const browser = findChromium() ?? (await provideHeadlessShell(isRecent)) ?? findOldChromium()
if (!browser) {
  console.error(
    '\n  The tests need a browser: install Chromium or Chrome, or set CHROMIUM to the path of one.\n',
  )
  process.exit(1)
}
process.env.CHROMIUM = browser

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
  // The status is null if a signal ended the command or it could not start.
  if (status !== 0) process.exit(status ?? 1)
}
