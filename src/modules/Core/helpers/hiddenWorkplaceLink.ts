import { history } from '@/helpers/history'
import { WORKPLACE_LOGIN } from '../config'

let hiddenQuery = ''

function hideQuery() {
  const { pathname, search } = history.location
  if (pathname !== WORKPLACE_LOGIN || !search) return
  hiddenQuery = search
  history.replace(pathname)
}

/** The link holds a token: it leaves the address bar, and the browser's history, before anything else happens. */
export function hideWorkplaceLinks() {
  hideQuery()
  history.listen(hideQuery)
}

export const getWorkplaceQuery = () => hiddenQuery
