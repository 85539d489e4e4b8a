import { useAppSelector } from '@/store/hooks'

/** The loading state of the user's data; "unknown" means that it has not been requested yet. */
export function useUserContextState() {
  const isLoading = useAppSelector(state => state.Core.locks.getUserContext)
  const status = useAppSelector(state => state.Core.userContextStatus)
  const hasContract = useAppSelector(state => Boolean(state.Core.user.contract?.id))
  const hasSite = useAppSelector(state => Boolean(state.Core.context.site))
  // With a contract and a site, the user can continue during a reload.
  if (isLoading && !(hasContract && hasSite)) return 'loading'
  return status ?? (hasContract ? 'loaded' : 'unknown')
}
