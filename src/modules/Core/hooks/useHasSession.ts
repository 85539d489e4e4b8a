import { useAppSelector } from '@/store/hooks'
import { hasSession } from '../helpers/tokensHelpers'

/** Whether somebody is signed in; unlike a valid access token it outlasts the hour. */
export const useHasSession = () =>
  // Read again at every change of the store: signing in and out happen outside it.
  useAppSelector(() => hasSession())
