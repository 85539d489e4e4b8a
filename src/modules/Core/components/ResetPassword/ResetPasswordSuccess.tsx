/*
 * Confirms the new password with a success notice that has a single button, whose action is left
 * to HomeNotice.
 */
import { NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { HomeNotice } from '../HomeNotice/HomeNotice'

export default function ResetPasswordSuccess() {
  const label = useCoreTranslation('ResetPasswordSuccess')
  return (
    <HomeNotice
      type={NoticeType.SUCCESS}
      withNavBar={false}
      hideAllWidgets
      title={label('Ref: Password changed')}
      buttonLabel={label('Go to login page')}
    />
  )
}
