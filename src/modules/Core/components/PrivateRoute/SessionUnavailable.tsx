import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { useAppDispatch } from '@/store/hooks'
import { logout } from '../../actions/logout'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

/** Says that the user's data did not come, and leaves the session as it is. */
export function SessionUnavailable({ onRetry }: { onRetry: () => void }) {
  const label = useCoreTranslation('SessionUnavailable')
  const dispatch = useAppDispatch()
  return (
    <NoticePage
      type={NoticeType.ERROR}
      title={label('Something went wrong, data not loaded')}
      withNavBar={false}
      hideAllWidgets
      actions={[
        { label: label('retry', { textTransform: 'capitalize' }), action: onRetry },
        { label: label('logout', { textTransform: 'capitalize' }), action: () => dispatch(logout()) },
      ]}
    />
  )
}
