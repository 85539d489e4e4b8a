import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { useModuleRedirect } from './useModuleRedirect'

export default function ModuleRedirectPage() {
  useModuleRedirect()
  return <LoadingPage />
}
