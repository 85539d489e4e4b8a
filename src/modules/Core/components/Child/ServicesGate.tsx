/*
 * Chooses between its children, a waiting page and a page with a retry button, by the state of the
 * site's services.
 */
import type { ReactNode } from 'react'
import { WaitingPage } from '@/components/templates/WaitingPage/WaitingPage'
import { useAppDispatch } from '@/store/hooks'
import { getUserContext } from '../../actions/userContext'
import { useSiteServices } from '../../hooks/useSiteServices'
import { SessionUnavailable } from '../PrivateRoute/SessionUnavailable'

/** Shows its children once the services of the user's site have loaded. */
export function ServicesGate({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch()
  const { services, isLoading, isMissing } = useSiteServices()
  // Checked before `isLoading`, so that a reload of services already present does not unmount the
  // children.
  if (services.length > 0) return children
  if (isLoading) return <WaitingPage />
  if (isMissing)
    return <SessionUnavailable onRetry={() => void dispatch(getUserContext({ isRetry: true }))} />
  // Neither loading nor missing: the children have to cope with an empty list.
  return children
}
