/*
 * Shows an error notice with a single button that leads back to the account page. The navigation
 * bar is switched off, so that button is the way on which the page itself offers.
 */
import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export default function DeletionFailure() {
  const label = useCoreTranslation('DeletionFailure')
  const navigate = useNavigate()
  return (
    <NoticePage
      type={NoticeType.ERROR}
      withNavBar={false}
      title={label('sorry (standalone)', { textTransform: 'capitalize' })}
      content={label('Ref: Body')}
      actions={[{ label: label('Go to account'), action: () => navigate(pagePaths.Account) }]}
    />
  )
}
