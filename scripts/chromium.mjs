import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

/** It runs the tests in two thirds of the time that a browser with windows takes. */
const HEADLESS_SHELL = 'chromium-headless-shell'

const NAMES = [
  HEADLESS_SHELL,
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'Chromium',
  'Google Chrome',
]

const MAC_FOLDERS = ['Chromium', 'Google Chrome'].map(name => `/Applications/${name}.app/Contents/MacOS`)

function find(...names) {
  const folders = [...(process.env.PATH ?? '').split(delimiter), ...MAC_FOLDERS]
  return names.flatMap(name => folders.map(folder => join(folder, name))).find(existsSync)
}

/** The browser for the tests. If there is none, Playwright takes the headless shell that it has installed itself. */
export const findChromium = () => process.env.CHROMIUM || find(...NAMES)

async function findPlaywrightShell() {
  const { chromium } = await import('@playwright/test')
  const server = await chromium.launchServer().catch(() => undefined)
  await server?.close()
  return server?.process().spawnfile
}

const findHeadlessShell = async () => find(HEADLESS_SHELL) ?? (await findPlaywrightShell())

const run = (...command) => spawnSync('env', command, { stdio: 'inherit' })

function installWithApt() {
  const apt = process.getuid() === 0 ? ['apt-get'] : ['sudo', 'apt-get']
  run(...apt, 'update')
  run(...apt, 'install', '-y', HEADLESS_SHELL)
}

/** The path of the headless shell, which is installed if it is missing. Returns nothing where that fails. */
export async function provideHeadlessShell() {
  const path = await findHeadlessShell()
  if (path) return path
  console.log('\n  Installing a browser for the tests.\n')
  if (find('apt-get')) installWithApt()
  // Not every distribution with apt has the package.
  if (!find(HEADLESS_SHELL)) run('npx', 'playwright', 'install', '--only-shell', 'chromium')
  return findHeadlessShell()
}
