import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { history } from '@/helpers/history'
import { getWayTo } from '@/helpers/keptInput'
import { isInternalPath } from '@/helpers/misc/urls'

const HOME_PATHS = ['/', '/home']

/**
 * Opens the page that the user wanted before the login. Going back from it leads to the home page, in a restored form
 * through its earlier steps. A legal page comes first, as the user may have to acknowledge it.
 */
export function takeReturnAddress(isOnLegalPage: boolean) {
  const returnUrl = localStorage.getItem(LOCAL_STORAGE_KEYS.RETURN_URL)
  if (!returnUrl) return
  const { pathname, search } = history.location
  const isElsewhere = ![...HOME_PATHS, pathname, pathname + search].includes(returnUrl)
  if (isElsewhere && isOnLegalPage) return
  localStorage.removeItem(LOCAL_STORAGE_KEYS.RETURN_URL)
  if (!isElsewhere || !isInternalPath(returnUrl)) return
  history.replace('/home')
  for (const page of getWayTo(returnUrl)) history.push(page)
}
