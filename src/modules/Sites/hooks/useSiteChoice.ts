import { useState } from 'react'
import { useLocation } from 'react-router'
import { history } from '@/helpers/history'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useAppDispatch } from '@/store/hooks'
import type { AppThunk } from '@/store/types'
import { toast } from '@/telemetry/toast'
import { type SiteSelection, sitesApi } from '../api/sitesApi'
import { pagePaths } from '../config'

/**
 * Switches and goes on. The access rules take the page off the screen meanwhile, so nothing here hangs on it.
 * Answers false when the gateway did not switch.
 */
const switchAndGo =
  (selection: SiteSelection, open: () => void): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const { data, error } = await dispatch(sitesApi.endpoints.selectSite.initiate(selection))
    if (error) return false
    if (data?.isContextLoaded) open()
    else history.push(pagePaths.Module)
    return true
  }

/** Makes a site the active one and returns to where the choice was asked for. */
export function useSiteChoice({ replace = false } = {}) {
  const dispatch = useAppDispatch()
  const label = useLabel()
  const { onSwitchSitePath = '/' } = (useLocation().state ?? {}) as { onSwitchSitePath?: string }
  const [isSwitching, setIsSwitching] = useState(false)

  async function chooseSite(site: SiteSelection['site'], shouldInvalidateCache = false) {
    setIsSwitching(true)
    const open = () => (replace ? history.replace(onSwitchSitePath) : history.push(onSwitchSitePath))
    if (!(await dispatch(switchAndGo({ site, shouldInvalidateCache }, open)))) {
      toast.error(label('Something went wrong'))
    }
    setIsSwitching(false)
  }
  return { chooseSite, isSwitching }
}
