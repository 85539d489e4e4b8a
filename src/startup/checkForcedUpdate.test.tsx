/*
 * Runs the check with a faked bridge, dispatch and history, and counts the redirects. Only the
 * first case, a phone with a two-letter region and a forced update, may redirect; each other case
 * changes one of these conditions.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { history } from '@/helpers/history'
import { bridge } from '@/native'
import type { AppStore } from '@/store/types'
import { checkForcedUpdate } from './checkForcedUpdate'

beforeEach(() => void vi.restoreAllMocks())

test.each([
  ['a version that may no longer be used', true, 'EU', 'Force', 1],
  ['a version with a newer one', true, 'EU', 'Soft', 0],
  ['a server that fails', true, 'EU', undefined, 0],
  ['a phone that knows no region yet', true, 'EUR', 'Force', 0],
  ['a web browser', false, 'EU', 'Force', 0],
])('%s', async (_case, isNative, regionCode, type, redirects) => {
  // 'EUR' has three letters, so the check stops before it asks the server.
  localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE, regionCode)
  vi.spyOn(bridge, 'isNative').mockReturnValue(isNative)
  vi.spyOn(bridge.app, 'info').mockResolvedValue({ version: '1.0', build: '1' })
  const push = vi.spyOn(history, 'push').mockReturnValue()
  // Without a type the answer has only an error, so the update type is undefined.
  const dispatch = vi.fn<() => unknown>().mockResolvedValue(type ? { data: { type } } : { error: {} })
  await checkForcedUpdate({ dispatch } as unknown as AppStore)
  expect(push).toHaveBeenCalledTimes(redirects)
})
