import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

interface NotLoadedPageProps {
  onRetry: () => unknown
  /** The second button, for users who give up. */
  exit: { label: string; action: () => unknown }
}

/** Replaces a page without which the client can't go on. */
export function NotLoadedPage({ onRetry, exit }: NotLoadedPageProps) {
  const label = useCoreTranslation('NotLoadedPage')
  return (
    <NoticePage
      type={NoticeType.ERROR}
      title={label('Something went wrong, data not loaded')}
      withNavBar={false}
      hideAllWidgets
      actions={[{ label: label('retry', { textTransform: 'capitalize' }), action: onRetry }, exit]}
    />
  )
}
