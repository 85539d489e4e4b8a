import { useLocation } from 'react-router'
import { history } from '@/helpers/history'
import { useLabel } from '@/helpers/hooks/useLabel'
import { toast } from '@/telemetry/toast'
import { type SiteSelection, useSelectSiteMutation } from '../api/sitesApi'

/** The access rules build the page anew during a switch; by this key the new one knows that it is still running. */
const ONE_SWITCH = { fixedCacheKey: 'switch' }

/** The new site may lack the service that the user comes back to. */
const AFTER_SWITCH = { hasSwitchedSite: true }

/** Makes a site the active one and returns to where the choice was asked for. */
export function useSiteChoice({ replace = false } = {}) {
  const label = useLabel()
  const { pathname, state } = useLocation()
  const { onSwitchSitePath = '/' } = (state ?? {}) as { onSwitchSitePath?: string }
  const [selectSite, { isLoading: isSwitching }] = useSelectSiteMutation(ONE_SWITCH)

  async function chooseSite(site: SiteSelection['site'], shouldInvalidateCache = false) {
    const { error } = await selectSite({ site, shouldInvalidateCache })
    // The page that was called from may be gone by now, and the router's hooks with it; the history is not.
    const open = replace ? history.replace : history.push
    if (error) toast.error(label('Something went wrong'))
    else if (history.location.pathname === pathname) open(onSwitchSitePath, AFTER_SWITCH)
  }
  return { chooseSite, isSwitching }
}
