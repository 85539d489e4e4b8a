/*
 * Checks that the current site's services decide about the request form, not the modules that
 * happen to be registered.
 */
import { expect, test } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { defaultState } from '@/modules/Core/state/defaultState'
import { getModuleRegistry } from '@/modules/registry'
import { createAppStore } from '@/store/createAppStore'
import { useRequestPath } from './useRequestPath'

const requests = [{ name: 'ServiceRequests' }]

test.each([
  ['that takes requests has a form', requests, '/service_request/create'],
  ['without requests has none, even if the last site had one', [], undefined],
])('a site %s', async (_site, list, path) => {
  createAppStore({ Core: { ...defaultState, services: { list, visited: [] } } })
  // The registry gets the request module in both rows, so the second row stands for a site that
  // was left.
  await getModuleRegistry().setupFromServices(requests)
  expect((await renderHook(useRequestPath)).result.current).toBe(path)
})
