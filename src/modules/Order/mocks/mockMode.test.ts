/*
 * Calls the menu endpoint in mock mode through a fresh store, to check that today's two menus
 * arrive with a plain date and that a malformed day gives an empty list.
 */
import '@/api/testing/device'
import { expect, test, vi } from 'vitest'
import { toIsoDateString } from '@/helpers/dateTime'
import { createAppStore } from '@/store/createAppStore'
import { menuApi } from '../api/menuApi'

// Hoisted above the imports, so that the variable is set before any module reads it.
vi.hoisted(() => vi.stubEnv('USE_MOCK_DATA', 'true'))

test('the mock mode has menus for today, and none for what is no day', async () => {
  const { dispatch } = createAppStore()
  const getMenus = (menuDate: string) =>
    dispatch(menuApi.endpoints.getMenus.initiate({ siteId: 'any', menuDate })).unwrap()
  const today = toIsoDateString(new Date())
  expect(await getMenus(today)).toMatchObject([{ date: today }, { date: today }])
  expect(await getMenus('no-date')).toEqual([])
})
