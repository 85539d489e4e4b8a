/*
 * Checks that without API_HOST the key lookup throws for relative and absolute addresses alike.
 */
import { afterEach, expect, test, vi } from 'vitest'

afterEach(() => {
  vi.unstubAllEnvs()
  vi.resetModules()
})

test('a build without hosts calls nobody, and says why', async () => {
  vi.stubEnv('API_HOST', '')
  // Imported after the stub, as the gateway table is built on loading.
  const { subscriptionKeyOf } = await import('./gatewayKeys')
  for (const url of ['/tolv-api/v1/x', '/api/mobile/v2/x', 'https://other.example/x'])
    expect(() => subscriptionKeyOf(url)).toThrow('not configured')
})
