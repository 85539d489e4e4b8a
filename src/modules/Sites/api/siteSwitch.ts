import { api, tolvApi } from '@/api/tables'
import type { ApiBaseQueryArgs, ApiError } from '@/api/types'
import { LOCAL_STORAGE_KEYS, REPEATABLE_WRITE_TIMEOUT } from '@/config/constants'
import { history } from '@/helpers/history'
import { untilNothingIsTyped } from '@/helpers/hooks/useUnsentInput'
import { waitSeconds } from '@/helpers/misc/wait'
import type { Caller } from '@/helpers/watchCaller'
import { refreshAccessToken } from '@/modules/Core/actions/tokens'
import { getUserContext } from '@/modules/Core/actions/userContext'
import { coreConfig } from '@/modules/Core/api/coreConfig'
import { clearSiteContext } from '@/modules/Core/state/actions'
import type { UserContext } from '@/modules/Core/types/userContext'
import { CacheService } from '@/services/CacheService'
import { clearLocalServiceRequest } from '@/services/localServiceRequests'
import type { AppThunk } from '@/store/types'
import { getApiEndpoints } from './endpoints'

type Send = (request: ApiBaseQueryArgs) => PromiseLike<Result> | Result
interface Result {
  data?: unknown
  error?: ApiError
}

/**
 * Asks the gateway to make this the user's site. Resolves with the error if that fails. Without an answer the request may
 * have arrived all the same, so the client then asks which site the user has now.
 */
export async function requestSwitch(siteId: string, request: Partial<ApiBaseQueryArgs>, send: Send) {
  const { error } = await send({
    ...request,
    url: getApiEndpoints().selectSite(siteId),
    method: 'POST',
    opts: { ...request.opts, timeLimit: REPEATABLE_WRITE_TIMEOUT },
  })
  if (!error || error.status) return error
  const { data } = await send({
    url: coreConfig().contextUrl,
    method: 'GET',
    opts: { useErrorBoundary: false },
  })
  return (data as UserContext | undefined)?.site?.id === siteId ? undefined : error
}

/** Refreshes the access token, because it contains the site. If that fails, the following calls show it. */
const renewToken = (): AppThunk<Promise<void>> => async dispatch => {
  const refreshToken = localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)
  if (refreshToken) await dispatch(refreshAccessToken(refreshToken))
}

function dropDeviceData() {
  clearLocalServiceRequest()
  CacheService.getInstance()
    .flush()
    .catch((error: unknown) => console.error('Error emptying the cache', error))
}

const invalidateUserContext = () => getApiEndpoints().api.util.invalidateTags(['userContext'])

/** If the new site lacks the service of the page that is open by then, the home page opens instead of an error. */
export const AFTER_SWITCH = { hasSwitchedSite: true }

function markPage() {
  const { location } = history
  history.replace(location, { ...Object(location.state), ...AFTER_SWITCH })
}

/**
 * Runs after the gateway has accepted another site, in the order that the gateway and the screens expect. Who has gone
 * on to a form meanwhile can send it first. If the user's context can't be reloaded, the user has no site, and the
 * access rules open the list of sites.
 */
export const afterSiteSwitch =
  (siteId: string, caller: Pick<Caller, 'isOnPage' | 'isSameUser'>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { context, user } = getState().Core
    if (!user.isSSOUser) await dispatch(renewToken())
    await untilNothingIsTyped()
    if (!caller.isSameUser()) return
    if (!caller.isOnPage()) markPage()
    dropDeviceData()
    dispatch(clearSiteContext())
    if (context.site) dispatch({ type: 'ADD_LAST_VISITED_SITE', site: context.site, moduleId: 'Sites' })
    dispatch(invalidateUserContext())
    const { ok } = await dispatch(getUserContext())
    if (ok && getState().Core.context.site?.id !== siteId) {
      dispatch(invalidateUserContext())
      dispatch(clearSiteContext())
      await dispatch(getUserContext())
    }
    if (ok) dispatch({ type: 'SITES_UPDATING_SUCCESS', moduleId: 'Sites' })
    // Also without the context, whose answer may only be late. The brand decides which table has the requests.
    for (const table of [api, tolvApi])
      dispatch(table.util.invalidateTags(['service_requests_locations', 'service_requests']))
    dispatch(tolvApi.util.invalidateTags(['accommodation-requests']))
  }

const SECONDS_TO_NEW_CONTRACT = 2

/**
 * Runs after the user's first choice of a site, which also gives them a contract. Resolves with true if the
 * user's context then contains a site.
 */
export const afterFirstSite =
  (siteId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(renewToken())
    dropDeviceData()
    dispatch(clearSiteContext())
    dispatch(invalidateUserContext())
    const { ok } = await dispatch(getUserContext())
    if (ok && getState().Core.context.site?.id !== siteId) {
      await waitSeconds(SECONDS_TO_NEW_CONTRACT)
      dispatch(clearSiteContext())
      await dispatch(getUserContext())
    }
    return Boolean(getState().Core.context.site)
  }
