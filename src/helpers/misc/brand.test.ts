/*
 * Checks how the build's brand selects its name, its data and its API address. Each row loads the
 * modules anew under its own environment and compares the results.
 */
import { afterEach, expect, test, vi } from 'vitest'

afterEach(() => vi.unstubAllEnvs())

async function buildFor(brand: string) {
  // Without this reset, the imports below would return the modules cached by an earlier row,
  // evaluated under that row's brand.
  vi.resetModules()
  vi.stubEnv('APP_NAME', brand)
  vi.stubEnv('API_HOST', 'https://gateway.dev.example')
  return { ...(await import('./brand')), ...(await import('@/config/settings')) }
}

test.each([
  ['', 'Kestra', 1, 'https://gateway.dev.example/api/mobile'],
  ['Pelio', 'Pelio', 1, 'https://gateway.dev.example/api/mobile'],
  ['Lumora', 'Lumora', 2, 'https://gateway.dev.example/api'],
])('the build "%s" takes its own entries and the default ones', async (brand, name, value, baseUrl) => {
  const build = await buildFor(brand)
  expect(build.getAppDisplayName()).toBe(name)
  expect(build.getAppSpecificData({ default: 1, lumora: 2 })).toBe(value)
  expect(build.getAppSpecificData({ default: true, kestra: false, pelio: false, lumora: false })).toBe(true)
  expect(build.API_BASE_URL).toBe(baseUrl)
  expect(build.TOLV_API_HOST).toBe('https://gateway.dev.example/tolv-api')
})
