import { spawnSync } from 'node:child_process'
import { existsSync, rmSync } from 'node:fs'
import { completeAndroid, makeRoomInBrowser } from './android.mjs'
import { completeIos } from './ios.mjs'

const CAPACITOR = '@capacitor/cli@8.6.2'
const CAPACITORS_NODE = 22

/**
 * Runs the command line of Capacitor. It is not among the project's packages, because only phone projects need it, and
 * brings a newer Node.js if necessary.
 */
function runCapacitor(args, env) {
  const packages = [CAPACITOR]
  if (parseInt(process.versions.node) < CAPACITORS_NODE) packages.push(`node@${CAPACITORS_NODE}`)
  const { status } = spawnSync(
    'npx',
    [
      '--yes',
      '--prefer-offline',
      '--loglevel=error',
      ...packages.map(name => `--package=${name}`),
      '--',
      'cap',
      ...args,
    ],
    { stdio: 'inherit', env: { ...process.env, ...env } },
  )
  if (status !== 0) throw new Error(`Capacitor failed: cap ${args.join(' ')}`)
}

/**
 * Makes the native project of an app, or brings it up to date. Signing settings and other changes in files that come from
 * Capacitor stay. `buildSite` puts the web site into the folder that it is given.
 */
export async function makeProject(platform, app, buildSite) {
  const folder = `phone/${app.id}`
  const project = `${folder}/${platform}`
  const site = `${folder}/site`
  const env = {
    APP_NAME: app.name,
    MOBILE_PACKAGE_NAME: app.id,
    PHONE_PLATFORM: platform,
    PHONE_FOLDER: folder,
  }

  // Without a site, Capacitor makes a project but doesn't install its pods yet, which need the completed one.
  rmSync(site, { recursive: true, force: true })
  if (!existsSync(project)) runCapacitor(['add', platform, '--packagemanager', 'CocoaPods'], env)
  const complete = platform === 'android' ? completeAndroid : completeIos
  complete(project, app)
  await buildSite(site)
  runCapacitor(['sync', platform], env)
  if (platform === 'android') makeRoomInBrowser(project)
  return project
}
