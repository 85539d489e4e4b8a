import { createApiAction } from '@/api/requestActions'
import { tolvApi } from '@/api/tables'
import type { AppDispatch, AppThunk } from '@/store/types'
import { coreConfig, getNotificationsConfig } from '../api/coreConfig'
import { getTokenOwner } from '../helpers/tokensHelpers'
import { mockResponse } from '../mocks/mockResponse'
import { userContextReturned } from '../state/userContextReturned'
import type { UserContext } from '../types/userContext'
import { askForLegalDocuments } from './legalDocuments'
import { loadServices } from './siteServices'
import { dressInTheme, fetchTheme } from './siteTheme'
import { syncLanguage } from './updateUserContext'

const { baseUrl, contextUrl } = coreConfig()

/** An answer that takes long may belong to a user who has signed out since, or given way to the next one. */
function watchUser() {
  const owner = getTokenOwner()
  const isHere = () => owner === undefined || owner === getTokenOwner()
  return { isHere, isReplaced: () => !isHere() && getTokenOwner() !== undefined }
}

interface Loading {
  currentLanguageCode: string
  user: ReturnType<typeof watchUser>
}

const requestUserContext = createApiAction({
  argConfig: { currentLanguageCode: { toThen: true }, user: { toThen: true } },
  preRequest: { urlConstructor: () => baseUrl + contextUrl, init: { method: 'GET' } },
  lockAction: { type: 'USER_CONTEXT_FETCHING' },
  mock: mockResponse.getUserContext,
  handlers: {
    200: async (
      answer: UserContext,
      dispatch: AppDispatch,
      { currentLanguageCode, user }: Partial<Loading>,
    ) => {
      if (!user?.isHere()) return
      dispatch({ type: 'USER_CONTEXT_FETCHED' })
      dispatch(userContextReturned(answer))
      dispatch(askForLegalDocuments())
      const [settings] = await Promise.all([
        dispatch(fetchTheme(Boolean(answer.theme))),
        dispatch(loadServices(answer.site?.id)),
      ])
      if (!user.isHere()) return
      dressInTheme(settings)
      dispatch(getNotificationsConfig().api.util.invalidateTags(['notifications']))
      dispatch(tolvApi.util.invalidateTags(['app_version']))
      dispatch(syncLanguage(currentLanguageCode, answer.preferredLanguage?.id))
    },
    other: () => console.error('Error fetching user context'),
  },
})

interface LoadOptions {
  currentLanguageCode?: string
  /** The user has asked for it. */
  isRetry?: boolean
}

/**
 * Loads who the user is, their site with its services, and their theme. A sign-in passes the interface language,
 * which goes into the account only when the user chose it.
 */
export const getUserContext =
  ({ currentLanguageCode, isRetry }: LoadOptions = {}): AppThunk<
    ReturnType<ReturnType<typeof requestUserContext>>
  > =>
  async (dispatch, getState) => {
    const { isUserSelected } = getState().Shared.language
    const user = watchUser()
    const chosenCode = isUserSelected ? currentLanguageCode : undefined
    const result = await dispatch(
      // The guard of the pages says itself that the user's data did not come.
      requestUserContext(
        { currentLanguageCode: chosenCode, user },
        { useErrorBoundary: 'reportOnly', isRetry },
      ),
    )
    const isTaken = result.ok && user.isHere()
    if (!isTaken && !user.isReplaced()) dispatch({ type: 'USER_CONTEXT_FAILED' })
    return result
  }
