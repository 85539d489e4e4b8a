import { isLoggedIn } from '@/api/isLoggedIn'
import { useAppSelector } from '@/store/hooks'

export function useLoginStatus() {
  const user = useAppSelector(state => state.Core.user)
  return {
    isGuest: Boolean(user.isGuest),
    // Read again at every change of the store: signing in and out happen outside it.
    isLoggedIn: useAppSelector(() => isLoggedIn()),
    user,
    isSSOUser: user.isSSOUser,
  }
}
