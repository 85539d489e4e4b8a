import { createApiAction } from '@/api/legacyActions/requestActions'
import { tolvApi } from '@/api/tables'
import { START_UP_PATIENCE } from '@/config/constants'
import { untilNothingIsTyped } from '@/helpers/hooks/useUnsentInput'
import type { AppDispatch, AppThunk } from '@/store/types'
import { coreConfig, getNotificationsConfig } from '../api/coreConfig'
import { getTokenOwner } from '../helpers/tokensHelpers'
import { mockResponse } from '../mocks/mockResponse'
import { userContextReturned } from '../state/userContextReturned'
import type { UserContext } from '../types/userContext'
import { loadLegalDocuments } from './legalDocuments'
import { loadServices } from './siteServices'
import { replaceTheme, fetchTheme } from './siteTheme'
import { syncLanguage } from './updateUserContext'

const { baseUrl, contextUrl } = coreConfig()

/** A late answer may belong to a user who has signed out since. */
function watchUser() {
  const owner = getTokenOwner()
  const isHere = () => owner === undefined || owner === getTokenOwner()
  return { isHere, isReplaced: () => !isHere() && getTokenOwner() !== undefined }
}

function startWaiting() {
  let timer: ReturnType<typeof setTimeout> | undefined
  const isOver = new Promise<{ ok: false }>(resolve => {
    timer = setTimeout(() => resolve({ ok: false }), START_UP_PATIENCE)
  })
  return { isOver, end: () => clearTimeout(timer) }
}

interface Loading {
  user: ReturnType<typeof watchUser>
  /** The interface language, if the user has chosen it. */
  chosenCode?: string
  isRetry?: boolean
  /** The active site, if its pages stay open during this reload. */
  openSiteId?: string
  /** Its `isOver` resolves after ten seconds without an answer. */
  wait: ReturnType<typeof startWaiting>
}

const requestUserContext = createApiAction({
  argConfig: { loading: { toThen: true } },
  preRequest: { urlConstructor: () => baseUrl + contextUrl, init: { method: 'GET' } },
  lockAction: { type: 'USER_CONTEXT_FETCHING' },
  mock: mockResponse.getUserContext,
  handlers: {
    200: async (answer: UserContext, dispatch: AppDispatch, { loading }: { loading?: Loading }) => {
      if (!loading) return
      const { user, chosenCode, isRetry, openSiteId, wait } = loading
      wait.end()
      if (openSiteId && openSiteId !== answer.site?.id) await untilNothingIsTyped()
      if (!user.isHere()) return
      dispatch({ type: 'USER_CONTEXT_FETCHED' })
      dispatch(userContextReturned(answer))
      void dispatch(loadLegalDocuments())
      const [settings] = await Promise.all([
        dispatch(fetchTheme(Boolean(answer.theme))),
        dispatch(loadServices(answer.site?.id, isRetry)),
      ])
      if (!user.isHere()) return
      replaceTheme(settings)
      dispatch(getNotificationsConfig().api.util.invalidateTags(['notifications']))
      dispatch(tolvApi.util.invalidateTags(['app_version']))
      dispatch(syncLanguage(chosenCode, answer.preferredLanguage?.id))
    },
    other: () => console.error('Error fetching user context'),
  },
})

interface LoadOptions {
  currentLanguageCode?: string
  /** Whether the user has pressed "retry". */
  isRetry?: boolean
  /** Whether pages stay open during the reload. A new site is then applied once nobody is typing. */
  isInBackground?: boolean
}

/**
 * Loads the user's data, their site with its services, and their theme. A login passes the interface
 * language, which is saved in the account only if the user has chosen it. Resolves after ten seconds at the
 * latest, but a later answer is still applied.
 */
export const getUserContext =
  ({ currentLanguageCode, isRetry, isInBackground }: LoadOptions = {}): AppThunk<
    ReturnType<ReturnType<typeof requestUserContext>>
  > =>
  async (dispatch, getState) => {
    const { Core, Shared } = getState()
    const user = watchUser()
    const wait = startWaiting()
    const loading: Loading = {
      user,
      chosenCode: Shared.language.isUserSelected ? currentLanguageCode : undefined,
      isRetry,
      openSiteId: isInBackground ? Core.context.site?.id : undefined,
      wait,
    }
    // The access rules show a failure themselves.
    const asking = dispatch(requestUserContext({ loading }, { useErrorBoundary: 'reportOnly', isRetry }))
    const result = await Promise.race([asking, wait.isOver])
    wait.end()
    const isTaken = result.ok && user.isHere()
    if (!isTaken && !user.isReplaced()) dispatch({ type: 'USER_CONTEXT_FAILED' })
    return result
  }

/**
 * Stores the user's data that another call has brought. If they name a site that this page doesn't have yet, such as one
 * chosen in another tab, the data are loaded anew instead, as the new site needs its services and theme, and must not
 * interrupt what the user is typing.
 */
export const takeUserContext =
  (answer: UserContext): AppThunk =>
  (dispatch, getState) => {
    const { context, locks } = getState().Core
    const isAnotherSite = context.site?.id !== answer.site?.id
    if (!isAnotherSite) dispatch(userContextReturned(answer))
    else if (!locks.getUserContext) void dispatch(getUserContext({ isInBackground: true }))
  }
