import { history } from '@/helpers/history'
import { type SignOn, useSignOn } from './useSignOn'

/** Starts the single sign-on of the registration forms; answers whether the gateway could be opened. */
export function useInvokeSsoRedirect() {
  const { registerRegion, openSignOn } = useSignOn()
  return async (signOn: SignOn) => {
    await registerRegion(signOn)
    return openSignOn(signOn, 'onLoadStart', history.push)
  }
}
