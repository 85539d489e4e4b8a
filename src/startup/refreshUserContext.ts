import { hasRefreshToken } from '@/api/isLoggedIn'
import { history } from '@/helpers/history'
import { askForLegalDocuments } from '@/modules/Core/actions/legalDocuments'
import { getUserContext } from '@/modules/Core/actions/userContext'
import type { AppStore } from '@/store/types'

/** Completes after the first try. What did not come is asked for again with the next page. */
async function askPersistently(ask: () => Promise<boolean>) {
  if (!hasRefreshToken() || (await ask())) return
  const stop = history.listen(() => {
    stop()
    void askPersistently(ask)
  })
}

/** Brings the signed-in user, their site with its services, and the documents that they have to accept up to date. */
export async function refreshUserContext({ dispatch }: AppStore) {
  await askPersistently(
    async () => (await dispatch(getUserContext({ isInBackground: true, isRetry: true }))).ok,
  )
  await askPersistently(() => dispatch(askForLegalDocuments()))
}
