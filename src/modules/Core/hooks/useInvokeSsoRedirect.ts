import { history } from '@/helpers/history'
import { type SignOn, useSignOn } from './useSignOn'

/** Starts the registration forms' single sign-on. Resolves with whether the identity gateway has opened. */
export function useInvokeSsoRedirect() {
  const { registerRegion, openSignOn } = useSignOn()
  return async (signOn: SignOn) => {
    await registerRegion(signOn)
    return openSignOn(signOn, 'onLoadStart', history.push)
  }
}
