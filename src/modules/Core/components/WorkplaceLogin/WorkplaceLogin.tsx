import { useNavigate } from 'react-router'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { NotLoadedPage } from '../NotLoadedPage/NotLoadedPage'
import { useWorkplaceLogin } from './useWorkplaceLogin'

/** Workplace portals send their signed-in users here. */
export default function WorkplaceLogin() {
  const label = useCoreTranslation('WorkplaceLogin')
  const navigate = useNavigate()
  const { hasFailed, retry } = useWorkplaceLogin()
  if (!hasFailed) return <LoadingPage />
  const exit = { label: label('Go to home'), action: () => navigate(pagePaths.Home, { replace: true }) }
  return <NotLoadedPage onRetry={retry} exit={exit} />
}
