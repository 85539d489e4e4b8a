import { history } from '@/helpers/history'
import type { AppThunk } from '@/store/types'
import { getUserContext } from '../../actions/userContext'

interface Entry {
  /** The page that the guest came from. */
  path: string
  /** The site that the guest was at. */
  siteId?: string
  switchSite: (siteId: string) => void
}

/** Goes on as the account's owner where the guest stood. It runs on when the form is gone. */
export const enterAccount =
  ({ path, siteId, switchSite }: Entry): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    history.push(path)
    const { ok } = await dispatch(getUserContext())
    const accountSite = getState().Core.context.site
    if (ok && siteId && accountSite && accountSite.id !== siteId) switchSite(siteId)
  }
