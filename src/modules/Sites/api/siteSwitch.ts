import { tolvApi } from '@/api/tables'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { waitSeconds } from '@/helpers/misc/wait'
import { refreshAccessToken } from '@/modules/Core/actions/tokens'
import { getUserContext } from '@/modules/Core/actions/userContext'
import { clearSiteContext } from '@/modules/Core/state/actions'
import { CacheService } from '@/services/CacheService'
import { clearLocalServiceRequest } from '@/services/localServiceRequests'
import type { AppThunk } from '@/store/types'
import { getApiEndpoints } from './endpoints'

/** The access token names the site, so a new one is needed; its outcome shows in the calls that follow. */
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

/**
 * What follows once the gateway has accepted another site. The order is what the gateway and the screens expect.
 * A user whose context can't be reloaded has no site, so the access rules lead them to the list.
 */
export const afterSiteSwitch =
  (siteId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { context, user } = getState().Core
    if (!user.isSSOUser) await dispatch(renewToken())
    dropDeviceData()
    dispatch(clearSiteContext())
    if (context.site) dispatch({ type: 'ADD_LAST_VISITED_SITE', site: context.site, moduleId: 'Sites' })
    dispatch(invalidateUserContext())
    const { ok } = await dispatch(getUserContext())
    if (!ok) return

    if (getState().Core.context.site?.id !== siteId) {
      dispatch(invalidateUserContext())
      dispatch(clearSiteContext())
      await dispatch(getUserContext())
    }
    dispatch({ type: 'SITES_UPDATING_SUCCESS', moduleId: 'Sites' })
    dispatch(tolvApi.util.invalidateTags(['service_requests_locations', 'service_requests']))
    dispatch(tolvApi.util.invalidateTags(['accommodation-requests']))
  }

const SECONDS_TO_NEW_CONTRACT = 2

/** What follows the first choice of a site, which also gives the user a contract. True once the client knows the site. */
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
