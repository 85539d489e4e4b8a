import { useLocation } from 'react-router'
import { history } from '@/helpers/history'
import { useLabel } from '@/helpers/hooks/useLabel'
import { toast } from '@/telemetry/toast'
import { AFTER_SWITCH } from '../api/siteSwitch'
import { type SiteSelection, useSelectSiteMutation } from '../api/sitesApi'

/** A switch makes the access rules remount the page; the fixed key keeps the state of the running call. */
const SHARED_CALL = { fixedCacheKey: 'switch' }

/** Switches to a site, then returns to the page that has asked for it. */
export function useSiteChoice({ replace = false } = {}) {
  const label = useLabel()
  const { pathname, state } = useLocation()
  const { onSwitchSitePath = '/' } = (state ?? {}) as { onSwitchSitePath?: string }
  const [selectSite, { isLoading: isSwitching }] = useSelectSiteMutation(SHARED_CALL)

  async function chooseSite(site: SiteSelection['site'], shouldInvalidateCache = false) {
    const { error } = await selectSite({ site, shouldInvalidateCache })
    // The switch may have unmounted this page, and `navigate` with it; the shared history still works.
    const open = replace ? history.replace : history.push
    if (error) toast.error(label('Something went wrong'))
    else if (history.location.pathname === pathname) open(onSwitchSitePath, AFTER_SWITCH)
  }
  return { chooseSite, isSwitching }
}
