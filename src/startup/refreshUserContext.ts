import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { getUserContext } from '@/modules/Core/actions/userContext'
import type { AppStore } from '@/store/types'
import { atMostTenSeconds } from './atMostTenSeconds'

/** Brings the signed-in user, their site and its services up to date. */
export async function refreshUserContext({ dispatch }: AppStore) {
  const isSignedIn = localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)
  if (isSignedIn) await atMostTenSeconds(dispatch(getUserContext()))
}
