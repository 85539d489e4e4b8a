import { hasRefreshToken } from '@/api/isLoggedIn'
import { getUserContext } from '@/modules/Core/actions/userContext'
import type { AppStore } from '@/store/types'
import { atMostTenSeconds } from './atMostTenSeconds'

/** Brings the signed-in user, their site and its services up to date. */
export async function refreshUserContext({ dispatch }: AppStore) {
  if (!hasRefreshToken()) return
  const result = await atMostTenSeconds(dispatch(getUserContext()))
  if (!result) dispatch({ type: 'USER_CONTEXT_FAILED' })
}
