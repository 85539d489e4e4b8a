import { history } from '@/helpers/history'
import { interruptInputs } from '@/helpers/keptInput'
import { pagePaths } from '@/modules/Core/config'
import { hasSession } from '@/modules/Core/helpers/tokensHelpers'

/**
 * Does before the first render what the routes would do after it: lead who is signed out from "/" to "/home", and from
 * there to the login. Each step would render a page that nobody sees, which takes a phone 30 ms.
 */
export function openLoginAtOnce() {
  const { pathname } = history.location
  if (hasSession() || !['/', '/home'].includes(pathname)) return
  if (pathname === '/') history.replace('/home')
  void interruptInputs()
  history.replace(pagePaths.Login, { from: history.location })
}
