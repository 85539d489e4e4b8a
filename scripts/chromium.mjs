import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

/** The headless shell comes first, because it runs the tests in two thirds of the time. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
]

/** The browser for the tests: that in the variable `CHROMIUM`, or else the first of these on the PATH. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  return NAMES.flatMap(name => folders.map(folder => join(folder, name))).find(existsSync)
}

export function installChromium() {
  const command = process.getuid?.() === 0 ? ['apt-get'] : ['sudo', 'apt-get']
  const run = (...args) => execFileSync('env', [...command, ...args], { stdio: 'inherit' })
  run('update')
  run('install', '-y', 'chromium-headless-shell')
}
