import type { TokenResponse } from '@/api/types'
import { md5 } from '@/helpers/md5'
import { clearLocalServiceRequest } from '@/services/localServiceRequests'
import type { AppThunk } from '@/store/types'
import { saveTokens } from '../helpers/tokensHelpers'
import { isLoggedIn } from '@/api/isLoggedIn'
import { applyLanguage } from './language'
import { flushUserData, resetEndpointCaches } from './deviceData'

const LAST_USER = 'lastUser'

interface SignedInUser {
  username: string
  currentGeoCode?: string
  isGuest?: boolean
  isSSOUser?: boolean
}

/** Leaves the next user of the device nothing of the last one; the same user keeps what is unsent. */
const forgetLastUser =
  ({ username, isGuest }: SignedInUser): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const lastUser = localStorage.getItem(LAST_USER)
    const nextUser = isGuest ? 'guest' : md5(username.toLowerCase())
    if (lastUser === nextUser && !isGuest) return

    await flushUserData()
    clearLocalServiceRequest()
    dispatch(resetEndpointCaches())
    const { currentLanguageCode, isUserSelected } = getState().Shared.language
    if (lastUser && isUserSelected)
      dispatch(applyLanguage({ code: currentLanguageCode, isUserSelected: false }))
    localStorage.setItem(LAST_USER, nextUser)
  }

/** Makes the owner of the tokens the user of this client; answers whether the tokens could be used. */
export const signIn =
  (tokens: TokenResponse, user: SignedInUser): AppThunk<Promise<boolean>> =>
  async dispatch => {
    await dispatch(forgetLastUser(user))
    saveTokens(tokens)
    if (!isLoggedIn()) return false
    dispatch({ type: 'LOGGED_IN', ...user })
    return true
  }
