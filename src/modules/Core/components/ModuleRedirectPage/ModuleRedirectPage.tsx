/*
 * Shows a loading page while the hook follows the link.
 */
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { useModuleRedirect } from './useModuleRedirect'

export default function ModuleRedirectPage() {
  useModuleRedirect()
  return <LoadingPage />
}
