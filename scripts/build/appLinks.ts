/*
 * Emits the files under `.well-known` that tie the site to its Android and iOS apps. The settings
 * are kept once Vite has resolved its configuration, and `generateBundle` derives one app id from
 * them for both files.
 */
import type { Plugin } from 'vite'
import type { BuildSetting } from '../../src/config/buildSettings.ts'
import { getAppId } from '../phone/describeApp.mjs'

/** Writes the files in which the phones look up whether an app may open the site's links. */
export function appLinks(): Plugin {
  let settings: Record<BuildSetting, string>
  return {
    name: 'app-links',
    apply: 'build',
    configResolved: config => void (settings = config.env as typeof settings),
    generateBundle() {
      const { ANDROID_FINGERPRINTS, APPLE_TEAM_ID } = settings
      const id = getAppId(settings)
      // An arrow function, so that `this` stays the plugin context that has `emitFile`.
      const write = (name: string, content: object) =>
        this.emitFile({ type: 'asset', fileName: `.well-known/${name}`, source: JSON.stringify(content) })

      // Each platform's file depends on its own setting, so a build may contain both, one or
      // neither.
      if (ANDROID_FINGERPRINTS)
        write('assetlinks.json', [
          {
            relation: ['delegate_permission/common.handle_all_urls'],
            target: {
              namespace: 'android_app',
              package_name: id,
              sha256_cert_fingerprints: ANDROID_FINGERPRINTS.split(','),
            },
          },
        ])
      if (APPLE_TEAM_ID)
        write('apple-app-site-association', {
          applinks: { details: [{ appIDs: [`${APPLE_TEAM_ID}.${id}`], components: [{ '/': '*' }] }] },
        })
    },
  }
}
