import { isLoggedIn } from '@/api/isLoggedIn'
import { useAppSelector } from '@/store/hooks'

export function useLoginStatus() {
  const user = useAppSelector(state => state.Core.user)
  return {
    isGuest: Boolean(user.isGuest),
    // The tokens are not in the store. Signing in and out change both, so this selector runs again then.
    isLoggedIn: useAppSelector(() => isLoggedIn()),
    user,
    isSSOUser: user.isSSOUser,
  }
}
