import { hasRefreshToken } from '@/api/isLoggedIn'
import { history } from '@/helpers/history'
import { loadLegalDocuments } from '@/modules/Core/actions/legalDocuments'
import { getUserContext } from '@/modules/Core/actions/userContext'
import type { AppStore } from '@/store/types'

/** Resolves after the first try; a failed call is retried at every navigation until it succeeds. */
async function callWithRetry(ask: () => Promise<boolean>) {
  if (!hasRefreshToken() || (await ask())) return
  const stop = history.listen(() => {
    stop()
    void callWithRetry(ask)
  })
}

/** Reloads the signed-in user, their site with its services, and the documents that they have to accept. */
export async function refreshUserContext({ dispatch }: AppStore) {
  await callWithRetry(
    async () => (await dispatch(getUserContext({ isInBackground: true, isRetry: true }))).ok,
  )
  await callWithRetry(() => dispatch(loadLegalDocuments()))
}
