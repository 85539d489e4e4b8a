import { useAppSelector } from '@/store/hooks'

/** `isMissing` means that the services have failed to load. */
export function useSiteServices() {
  const { list, isMissing } = useAppSelector(state => state.Core.services)
  const isLoading = useAppSelector(({ Core: { locks } }) =>
    Boolean(locks.getUserContext || locks.getAvailableServices),
  )
  return { services: list, isLoading, isMissing: !isLoading && Boolean(isMissing) }
}
