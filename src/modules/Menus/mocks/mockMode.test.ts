/*
 * Checks that both endpoints answer with the sample data through a real store when the mock mode
 * is on.
 */
import '@/api/testing/device'
import { expect, test, vi } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { menusApi } from '../api'

// Hoisted above the imports, so that modules which read it while loading see it.
vi.hoisted(() => vi.stubEnv('USE_MOCK_DATA', 'true'))

test('the mock mode has restaurants and a menu', async () => {
  const { dispatch } = createAppStore()
  const { getFoodFacilities, getMenus } = menusApi.endpoints
  expect(await dispatch(getFoodFacilities.initiate({ siteId: 'any' })).unwrap()).toHaveLength(3)
  const menu = await dispatch(getMenus.initiate({ facilityId: 'any', date: '2026-01-01' })).unwrap()
  const sections = menu?.dayparts.flatMap(daypart => daypart.sections) ?? []
  // Three sections of the first moment, then four of the second; the 5 is the stew plus four
  // others.
  expect(sections.map(({ items }) => items.length)).toEqual([3, 3, 3, 1, 5, 4, 2])
})
