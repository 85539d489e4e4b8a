/*
 * Checks that the mock mode is complete: with `fetch` forbidden, each query of both APIs is
 * dispatched with a universal argument on a fresh store. The endpoint files are loaded first, so
 * that the endpoints they add are in the list.
 */
import './testing/device'
import { expect, test, vi } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import type { AppThunk } from '@/store/types'
import { api, tolvApi } from './tables'

// Runs before the imports, so modules that read the setting as they load see it.
vi.hoisted(() => vi.stubEnv('USE_MOCK_DATA', 'true'))
vi.mock('@/modules/Core/theme/theme')
vi.mock('@/helpers/keptInput', () => ({}))
vi.mock('@/helpers/history', () => ({}))

const endpointFiles = import.meta.glob(['/src/**/api/**/*.ts', '!/src/api/testing/**', '!**/*.test.ts'])

/** Fits as the argument of any query: as a string, or as an object with a string for every name. */
const anything = new Proxy(
  {},
  {
    get(_target, name) {
      if (name === Symbol.toPrimitive) return () => 'any'
      return typeof name === 'string' ? 'any' : undefined
    },
  },
)

interface Query {
  initiate: (argument: unknown) => AppThunk<Promise<{ error?: { status?: number } }>>
}

test('every query of every module has its answer in the mock mode', async () => {
  const warn = vi.spyOn(console, 'warn')
  vi.stubGlobal('fetch', () => expect.unreachable('Nothing is asked of the network'))
  await Promise.all(Object.values(endpointFiles).map(load => load()))
  const endpoints = Object.entries<object>({ ...api.endpoints, ...tolvApi.endpoints })
  const isQuery = (endpoint: object) => 'useQuery' in endpoint || 'useInfiniteQuery' in endpoint
  const queries = endpoints.filter(([, endpoint]) => isQuery(endpoint)) as [string, Query][]
  // Without this, an empty list would pass.
  expect(queries.length).toBeGreaterThan(15)

  const { dispatch } = createAppStore()
  for (const [name, { initiate }] of queries) {
    const { error } = await dispatch(initiate(anything))
    // An error with a status is a mocked answer and passes; one without means that no answer came
    // about.
    expect(error && !error.status, `${name} fails`).toBeFalsy()
  }
  expect(warn).not.toHaveBeenCalled()
})
