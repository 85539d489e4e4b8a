/*
 * Greets a user without a contract with a notice page whose one button calls goToNext, which hands
 * control back to the tunnel. A user who has a contract is sent to the home page instead, and a
 * loading page stands in while the getUserContext lock is set.
 */
import { Navigate } from 'react-router'
import { AccountStartIllustration } from '@/assets/illustrations/AccountStartIllustration'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { useDynamicTabName } from '@/helpers/hooks/useDynamicTabName'
import { useAppSelector } from '@/store/hooks'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export function AccountStartPage({ goToNext }: { goToNext: () => void }) {
  const label = useCoreTranslation('AccountStartPage')
  const hasContract = useAppSelector(state => Boolean(state.Core.user.contract?.id))
  const isLoading = useAppSelector(state => state.Core.locks.getUserContext)
  useDynamicTabName(label('Ref: Header'))
  // The contract is checked before the lock, so a reload of the user context doesn't hold back a
  // user whose contract is already in the store.
  if (hasContract) return <Navigate to={pagePaths.Home} replace />
  if (isLoading) return <LoadingPage />
  return (
    <NoticePage
      withNavBar={false}
      withTitleBar={false}
      img={<AccountStartIllustration width={344} height={344} />}
      title={label('Ref: Header')}
      content={label('Ref: Body')}
      actions={[{ label: label('Ref: LetsGo button'), action: goToNext }]}
    />
  )
}
