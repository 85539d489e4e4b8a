import { useAppSelector } from '@/store/hooks'
import { hasSession } from '../helpers/tokensHelpers'

/** Whether somebody is signed in, though their access token may have expired. */
export const useHasSession = () =>
  // The tokens are not in the store. Signing in and out change both, so this selector runs again then.
  useAppSelector(() => hasSession())
