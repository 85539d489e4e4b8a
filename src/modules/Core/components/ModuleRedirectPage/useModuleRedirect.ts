/*
 * Follows a link that names a geography, a site and a module. `followLink` first makes sure that
 * there is a session, renewed or of a guest, then selects the site and at last replaces the link
 * with the target page. The steps signal failure by throwing, and one `catch` logs the message and
 * opens the home page instead. The hook starts this once for each history entry.
 */
import { useEffect, useRef } from 'react'
import { useLocation } from 'react-router'
import { appInsights, SeverityLevel } from '@/appInsights'
import type { ApiError } from '@/api/types'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { history } from '@/helpers/history'
import { isLoggedIn } from '@/api/isLoggedIn'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { sitesApi } from '@/modules/Sites/frontDoor'
import { useAppDispatch } from '@/store/hooks'
import type { AppThunk } from '@/store/types'
import { resetEndpointCaches } from '../../actions/deviceData'
import { renewSession } from '../../actions/tokens'
import { geolocationsApi } from '../../api/geolocations/geolocationsApi'
import { guestUserApi } from '../../api/guestUser/guestUserApi'
import { pagePaths } from '../../config'
import { hasSession } from '../../helpers/tokensHelpers'
import { setGeography } from '../../state/actions'
import {
  getOrderModuleRedirectionPath,
  getProductDetailsRedirectionPath,
  namesProduct,
} from './ModuleRedirectPage.helper'

interface RedirectLink {
  geoCode: string
  siteIdentifier: string
  module: string
  query: URLSearchParams
}

const statusOf = (error: unknown) => (error as ApiError | undefined)?.status

/**
 * Resets the endpoint caches, checks that the link's geography is on offer, stores it and
 * registers a guest for it.
 */
const enterAsGuest =
  (geoCode: string): AppThunk<Promise<void>> =>
  async dispatch => {
    // A session that still exists after the failed renewal is not replaced by a guest's.
    if (hasSession()) throw new Error('Session could not be renewed')
    dispatch(resetEndpointCaches())
    const { data, error } = await dispatch(geolocationsApi.endpoints.getGeographies.initiate())
    if (!data) throw new Error(`Get geographies request failed with status: ${statusOf(error)}`)
    if (!data.geolocations.some(({ code }) => code === geoCode)) {
      throw new Error(`Geography not found for geoCode: ${geoCode}`)
    }
    dispatch(setGeography({ geoCode }))
    await dispatch(guestUserApi.endpoints.registerGuestUser.initiate({ currentGeoCode: geoCode }))
  }

/**
 * Looks the site up by its code and selects it. The request is skipped if the site is already the
 * current one.
 */
const enterSite =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { data, error } = await dispatch(sitesApi.endpoints.getSiteByCode.initiate({ code }))
    if (error) throw new Error(`Site by code request failed with status: ${statusOf(error)}`)
    const site = data?.site
    if (!site?.id) throw new Error('Site by code request did not returned site id')
    if (site.id === getState().Core.context.site?.id) return
    const chosen = { id: site.id, name: site.name, locationtype: 'Site' }
    const { error: failure } = await dispatch(sitesApi.endpoints.selectSite.initiate({ site: chosen }))
    if (failure) throw new Error(`Select site request failed with status: ${statusOf(failure)}`)
  }

/**
 * A product goes before the module: with `id=7` even the module 'menu' leads to a product path.
 * Module names must be in lower case here, so 'Order' without a product throws.
 */
function getTarget({ module, query }: RedirectLink) {
  if (namesProduct(query)) return getProductDetailsRedirectionPath(`/${module}`, query)
  if (module === 'order') return getOrderModuleRedirectionPath(query)
  if (module === 'menu') return getOrderModuleRedirectionPath(query, true)
  throw new Error('Not supported redirection')
}

const followLink =
  (link: RedirectLink): AppThunk<Promise<void>> =>
  async dispatch => {
    // The key names the history entry of the link. If it has changed after a wait, the user has
    // moved on and must not be pulled away from the new page.
    const { key } = history.location
    const isLeft = () => history.location.key !== key
    // Otherwise the page at which the last session ended would open in place of the menu.
    localStorage.removeItem(LOCAL_STORAGE_KEYS.RETURN_URL)
    try {
      // The check is repeated below, since a successful renewal makes the guest unnecessary.
      if (!isLoggedIn()) await dispatch(renewSession())
      if (!isLoggedIn()) await dispatch(enterAsGuest(link.geoCode))
      // Whoever left during the login keeps the site that was selected before.
      if (isLeft()) return
      await dispatch(enterSite(link.siteIdentifier))
      // `replace`, as going back to the link would follow it again.
      if (!isLeft()) history.replace(getTarget(link))
    } catch (error) {
      // The failure is logged even if the user has left; only the redirect is then skipped.
      const message = error instanceof Error ? error.message : String(error)
      appInsights.trackTrace({ message, severityLevel: SeverityLevel.Error })
      if (!isLeft()) history.replace(pagePaths.Home)
    }
  }

/** Follows a link to a site's menu once each time it is opened, as a guest if nobody is signed in. */
export function useModuleRedirect() {
  const dispatch = useAppDispatch()
  const params = usePathParams<'geoCode' | 'siteIdentifier' | 'module'>()
  const query = useQueryParams()
  const { key } = useLocation()
  // Holds the key of the last entry followed. The effect also runs when `params` or `query`
  // change, which alone must not follow the link again.
  const followed = useRef('')

  useEffect(() => {
    if (followed.current === key) return
    followed.current = key
    void dispatch(followLink({ ...params, query }))
  }, [dispatch, key, params, query])
}
