import { useAppSelector } from '@/store/hooks'

/** The services of the user's site, and whether they are on their way or did not come. */
export function useSiteServices() {
  const { list, isMissing } = useAppSelector(state => state.Core.services)
  const isLoading = useAppSelector(({ Core: { locks } }) =>
    Boolean(locks.getUserContext || locks.getAvailableServices),
  )
  return { services: list, isLoading, isMissing: !isLoading && Boolean(isMissing) }
}
