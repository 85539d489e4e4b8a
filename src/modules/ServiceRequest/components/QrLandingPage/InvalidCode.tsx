import { Navigate, useLocation } from 'react-router'
import { pagePaths } from '@/modules/Core/config'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

/** Ends on the error page, which takes the place of this one, so that the way back doesn't lead here again. */
export function InvalidCode() {
  const label = useServiceRequestTranslation('QrLandingPage')
  const from = useLocation()
  return (
    <Navigate to={pagePaths.GenericErrorPage} replace state={{ from, errorBody: label('Ref: Error body') }} />
  )
}
