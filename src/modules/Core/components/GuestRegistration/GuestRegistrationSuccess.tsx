/*
 * Confirms a registration and offers one button back to the page that the guest came from.
 */
import { useLocation, useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import type { AppLocation } from '@/helpers/history'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export default function GuestRegistrationSuccess() {
  const label = useCoreTranslation('GuestRegistrationSuccess')
  const navigate = useNavigate()
  // The state is null when the page is opened without it, as by typing its URL; from is then
  // undefined and the button leads to the home page.
  const { from } = (useLocation().state ?? {}) as { from?: AppLocation }
  return (
    <NoticePage
      type={NoticeType.SUCCESS}
      withNavBar={false}
      title={label('Ref: Header', { textTransform: 'capitalize' })}
      content={label('Ref: Body')}
      actions={[{ label: label('Ref: Enter'), action: () => navigate(from?.pathname ?? pagePaths.Home) }]}
    />
  )
}
