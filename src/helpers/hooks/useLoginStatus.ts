import { isLoggedIn } from '@/api/isLoggedIn'
import { useAppSelector } from '@/store/hooks'

export function useLoginStatus() {
  const user = useAppSelector(state => state.Core.user)
  return {
    isGuest: Boolean(user.isGuest),
    // The tokens are not in the store, but this selector runs again after a login or logout, which change both.
    isLoggedIn: useAppSelector(() => isLoggedIn()),
    user,
    isSSOUser: user.isSSOUser,
  }
}
