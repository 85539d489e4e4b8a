import { getTokenOwner } from '@/modules/Core/helpers/tokensHelpers'
import { history } from './history'
import { untilNothingIsTyped } from './hooks/useUnsentInput'

/**
 * What the end of a call does holds for the user and the page that began it, but people go on meanwhile: to other pages
 * and forms, and to other accounts. Use this as the call begins.
 */
export function watchCaller() {
  const owner = getTokenOwner()
  const { pathname } = history.location
  const isOnPage = () => history.location.pathname === pathname
  const isSameUser = () => getTokenOwner() === owner

  /**
   * Resolves when the user may be interrupted: at once on the page that asked, elsewhere when they are not typing; with
   * false if it is no longer the same user.
   */
  async function untilReady() {
    if (!isOnPage()) await untilNothingIsTyped()
    return isSameUser()
  }

  return {
    isOnPage,
    isSameUser,
    untilReady,
    /** Opens the page that tells how the call has ended. */
    async show(path: string, state?: object) {
      if (await untilReady()) history.push(path, state)
    },
  }
}

export type Caller = ReturnType<typeof watchCaller>
