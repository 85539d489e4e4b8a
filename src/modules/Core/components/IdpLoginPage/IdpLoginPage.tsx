import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { useSignOnReturn } from './useSignOnReturn'

/** The identity gateway redirects to this page after a single sign-on. */
export default function IdpLoginPage() {
  useSignOnReturn()
  return <LoadingPage />
}
