import { useAppSelector } from '@/store/hooks'

/** How far the client knows the signed-in user; "unknown" means that nobody has asked yet. */
export function useUserContextState() {
  const isLoading = useAppSelector(state => state.Core.locks.getUserContext)
  const status = useAppSelector(state => state.Core.userContextStatus)
  const hasContract = useAppSelector(state => Boolean(state.Core.user.contract?.id))
  const hasSite = useAppSelector(state => Boolean(state.Core.context.site))
  // Whoever has both can go on meanwhile.
  if (isLoading && !(hasContract && hasSite)) return 'loading'
  return status ?? (hasContract ? 'loaded' : 'unknown')
}
