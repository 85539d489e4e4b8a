/*
 * Confirms that the password has been changed. Only the button's text is given here; what the
 * button does is left to `HomeNotice`.
 */
import { NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { HomeNotice } from '../HomeNotice/HomeNotice'

export default function AccountPasswordChangeSuccess() {
  const label = useCoreTranslation('AccountPasswordChangeSuccess')
  return (
    <HomeNotice
      type={NoticeType.SUCCESS}
      withNavBar={false}
      title={label('Your password has been changed', { textTransform: 'capitalize' })}
      buttonLabel={label('Go to home', { textTransform: 'capitalize' })}
    />
  )
}
