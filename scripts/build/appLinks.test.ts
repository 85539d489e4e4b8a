/*
 * Runs a real Vite build with only the `appLinks` plugin and checks the two files it emits. The
 * settings are stubbed before the build, because Vite reads the environment when it resolves its
 * configuration.
 */
import { build, type Rolldown } from 'vite'
import { expect, test, vi } from 'vitest'
import { BUILD_SETTINGS } from '../../src/config/buildSettings.ts'
import { appLinks } from './appLinks.ts'

test('a site says which apps may open its links', async () => {
  vi.stubEnv('APP_NAME', 'Pelio')
  vi.stubEnv('MOBILE_PACKAGE_NAME', '')
  vi.stubEnv('ANDROID_FINGERPRINTS', 'AA:BB,CC:DD')
  vi.stubEnv('APPLE_TEAM_ID', 'TEAM123456')
  // With `write: false` the files stay in memory and are read from the returned output;
  // `envPrefix` lets the stubbed settings into `config.env`.
  const { output } = (await build({
    configFile: false,
    logLevel: 'silent',
    publicDir: false,
    envPrefix: [...BUILD_SETTINGS],
    plugins: [appLinks()],
    build: { write: false, rolldownOptions: { input: 'src/config/buildSettings.ts' } },
  })) as Rolldown.RolldownOutput
  const read = (name: string) => {
    const file = output.find(({ fileName }) => fileName === `.well-known/${name}`)
    return JSON.parse((file as Rolldown.OutputAsset).source as string) as unknown
  }

  // The fingerprints, separated by a comma in the setting, become two entries.
  expect(read('assetlinks.json')).toMatchObject([
    { target: { package_name: 'com.quorvel.pelio', sha256_cert_fingerprints: ['AA:BB', 'CC:DD'] } },
  ])
  expect(read('apple-app-site-association')).toMatchObject({
    applinks: { details: [{ appIDs: ['TEAM123456.com.quorvel.pelio'] }] },
  })
})
