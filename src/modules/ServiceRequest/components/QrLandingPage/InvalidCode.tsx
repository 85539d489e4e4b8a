import { Navigate, useLocation } from 'react-router'
import { pagePaths } from '@/modules/Core/config'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

/** `replace`, as going back from the error page would otherwise redirect to it again. */
export function InvalidCode() {
  const label = useServiceRequestTranslation('QrLandingPage')
  const from = useLocation()
  return (
    <Navigate to={pagePaths.GenericErrorPage} replace state={{ from, errorBody: label('Ref: Error body') }} />
  )
}
