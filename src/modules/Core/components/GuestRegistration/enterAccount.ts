import { history } from '@/helpers/history'
import type { AppThunk } from '@/store/types'
import { getUserContext } from '../../actions/userContext'

interface Entry {
  /** The page that the guest came from. */
  path: string
  /** The guest's site. */
  siteId?: string
  switchSite: (siteId: string) => void
}

/** Returns to the guest's page and site after the login. This continues when the form has unmounted. */
export const enterAccount =
  ({ path, siteId, switchSite }: Entry): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    history.push(path)
    const { ok } = await dispatch(getUserContext())
    const accountSite = getState().Core.context.site
    if (ok && siteId && accountSite && accountSite.id !== siteId) switchSite(siteId)
  }
