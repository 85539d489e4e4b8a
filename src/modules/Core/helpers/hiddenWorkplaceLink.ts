import { history } from '@/helpers/history'
import { WORKPLACE_LOGIN } from '../config'

let hiddenQuery = ''

function hideQuery() {
  const { pathname, search } = history.location
  if (pathname !== WORKPLACE_LOGIN || !search) return
  hiddenQuery = search
  history.replace(pathname)
}

/** The link contains a token, so its query is removed from the address bar and the history at once. */
export function hideWorkplaceLinks() {
  hideQuery()
  history.listen(hideQuery)
}

export const getWorkplaceQuery = () => hiddenQuery
