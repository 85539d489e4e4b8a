import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { useSignOnReturn } from './useSignOnReturn'

/** Where the identity gateway sends users back. */
export default function IdpLoginPage() {
  useSignOnReturn()
  return <LoadingPage />
}
