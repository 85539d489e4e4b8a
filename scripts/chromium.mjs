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

/**
 * The oldest major version in which all tests are known to pass. In version 150, pages are online again after each load,
 * and a file that failed to load is never tried again.
 */
const OLDEST_VERSION = 156

const MAC_FOLDERS = ['Chromium', 'Google Chrome'].map(name => `/Applications/${name}.app/Contents/MacOS`)

function find(names, isFit = () => true) {
  const folders = [...(process.env.PATH ?? '').split(delimiter), ...MAC_FOLDERS]
  const paths = names.flatMap(name => folders.map(folder => join(folder, name)))
  return paths.find(path => existsSync(path) && isFit(path))
}

export function isRecent(browser) {
  const { stdout } = spawnSync(browser, ['--version'], { encoding: 'utf8' })
  return Number(/(\d+)\./.exec(stdout)?.[1]) >= OLDEST_VERSION
}

/** The browser for the tests. If there is none, Playwright takes the headless shell that it has installed itself. */
export const findChromium = () => process.env.CHROMIUM || find(NAMES, isRecent)

/** For a machine on which no newer one can be installed. */
export function findOldChromium() {
  const browser = find(NAMES)
  if (browser)
    console.warn(`\n  Some tests need Chromium ${OLDEST_VERSION} or newer, and may fail in ${browser}.\n`)
  return browser
}

async function findPlaywrightShell() {
  const { chromium } = await import('@playwright/test')
  const server = await chromium.launchServer().catch(() => undefined)
  await server?.close()
  return server?.process().spawnfile
}

const findHeadlessShell = async isFit => find([HEADLESS_SHELL], isFit) ?? (await findPlaywrightShell())

const run = (...command) => spawnSync('env', command, { stdio: 'inherit' })

function installWithApt() {
  const apt = process.getuid() === 0 ? ['apt-get'] : ['sudo', 'apt-get']
  run(...apt, 'update')
  run(...apt, 'install', '-y', HEADLESS_SHELL)
}

/** The path of the headless shell, which is installed if there is none that fits. Returns nothing where that fails. */
export async function provideHeadlessShell(isFit) {
  const path = await findHeadlessShell(isFit)
  if (path) return path
  console.log('\n  Installing a browser for the tests.\n')
  if (find(['apt-get'])) installWithApt()
  // Not every distribution with apt has the package.
  if (!find([HEADLESS_SHELL], isFit)) run('npx', 'playwright', 'install', '--only-shell', 'chromium')
  return findHeadlessShell(isFit)
}
