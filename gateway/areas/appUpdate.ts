/*
 * Tells an app whether it has to update. Version `0.9.3` gets a forced update with the store
 * address for its platform, while `1.0.0` gets an empty object, which means nothing to do.
 */
import type { Area } from '../gateway.ts'
import { readQuery } from '../shared/readBody.ts'

const storeUrl = (platform: string) => `https://store.example.com/${platform}/workplace`

/** Versions before 1.0 are no longer supported. */
export const addAppUpdate: Area = ({ tolv }) => {
  tolv.get('/v1/appupdate', c => {
    const isTooOld = readQuery(c, 'appVersion').startsWith('0.')
    return c.json(
      isTooOld
        ? {
            type: 'Force',
            title: 'A new version is here',
            message: 'Please update the app to go on.',
            storeUrl: storeUrl(readQuery(c, 'platform')),
          }
        : {},
    )
  })
}
