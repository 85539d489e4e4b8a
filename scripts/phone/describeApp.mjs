import { readFileSync } from 'node:fs'
import { BRANDS } from '../pictures/marks.mjs'

/** The oldest iOS, and so the oldest Safari, that Vite's default build target supports. */
export const OLDEST_IOS = '16.4'

export const getAppId = ({ APP_NAME, MOBILE_PACKAGE_NAME }) =>
  MOBILE_PACKAGE_NAME || `com.quorvel.${(APP_NAME || 'Kestra').toLowerCase()}`

/** What the phone projects need to know, from the settings of a build. */
export function describeApp(settings) {
  const name = settings.APP_NAME || 'Kestra'
  const brand = BRANDS[name]
  if (!brand) throw new Error(`APP_NAME is ${name}, but the brands are ${Object.keys(BRANDS).join(', ')}`)
  return {
    name,
    brand,
    id: getAppId(settings),
    host: new URL(settings.APP_HOST).hostname,
    team: settings.APPLE_TEAM_ID,
    version: JSON.parse(readFileSync('package.json', 'utf8')).version,
    // The stores want a higher number for each upload.
    build: Math.floor(Date.now() / 60_000),
  }
}
