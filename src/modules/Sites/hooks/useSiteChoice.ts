import { useLocation } from 'react-router'
import { history } from '@/helpers/history'
import { useLabel } from '@/helpers/hooks/useLabel'
import { toast } from '@/telemetry/toast'
import { type SiteSelection, useSelectSiteMutation } from '../api/sitesApi'

/** Makes a site the active one and returns to where the choice was asked for. */
export function useSiteChoice({ replace = false } = {}) {
  const label = useLabel()
  const { onSwitchSitePath = '/' } = (useLocation().state ?? {}) as { onSwitchSitePath?: string }
  const [selectSite, { isLoading: isSwitching }] = useSelectSiteMutation()

  async function chooseSite(site: SiteSelection['site'], shouldInvalidateCache = false) {
    const { error } = await selectSite({ site, shouldInvalidateCache })
    // The access rules have taken the page off the screen meanwhile, and its router hooks with it.
    if (error) toast.error(label('Something went wrong'))
    else if (replace) history.replace(onSwitchSitePath)
    else history.push(onSwitchSitePath)
  }
  return { chooseSite, isSwitching }
}
