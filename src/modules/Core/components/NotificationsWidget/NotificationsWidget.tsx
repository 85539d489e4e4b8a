/*
 * Shows the bell with its unread count and, on wide screens, a preview of recent notifications.
 * One page of data from `useNotificationsPage` feeds the badge, its announcement and the preview,
 * and polling runs unless notifications are off. The preview opens only if hovering leaves at
 * least one item to show.
 */
import { useLocation } from 'react-router'
import { BellFill24Icon } from '@/assets/icons/line/BellFill24Icon'
import { Popover } from '@/components/atoms/Popover/Popover'
import { TitleBar } from '@/components/templates/TitleBar/TitleBar'
import { BREAKPOINTS } from '@/config/constants'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { lazyPart } from '@/helpers/lazyPart'
import { readDateTime } from '@/helpers/readDateTime'
import { bridge } from '@/native'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useLanguage } from '../../hooks/useLanguage'
import { useNotificationsPage, useNotificationsPolling } from '../../hooks/useNotificationsPage'
import type { NotificationsPage } from '../../types/notifications'
import { getStartOfWeek } from './firstDayOfWeek'
import { useBadgeAnnouncement } from './useBadgeAnnouncement'
import { useHover } from './useHover'

const LatestNotifications = lazyPart(() => import('./LatestNotifications'))

const LATEST = 3

/**
 * 0 gives no badge, 7 gives '7', 99 gives '99' and 100 gives '99+'.
 */
const getBadgeText = (unread: number) => (unread > 99 ? '99+' : unread > 0 ? String(unread) : undefined)

/**
 * Filters before it cuts, so up to three items of this week remain in their given order. Items
 * without a readable date count as this week's.
 */
function getLatest(page: NotificationsPage | undefined, languageCode: string) {
  const startOfWeek = getStartOfWeek(languageCode)
  return (page?.items ?? [])
    .filter(({ notificationDate }) => (readDateTime(notificationDate) ?? startOfWeek) >= startOfWeek)
    .slice(0, LATEST)
}

/** The bell in the title bar, with the number of unread notifications and a preview on hover. */
export function NotificationsWidget({ hide = false }: { hide?: boolean }) {
  const label = useCoreTranslation('NotificationsWidget')
  const { page, isOff } = useNotificationsPage()
  useNotificationsPolling(!isOff)
  const { currentLanguageCode } = useLanguage()
  const { isHovered, endHover, hoverProps } = useHover()
  const isOnItsPage = useLocation().pathname === pagePaths.Notifications
  const isWide = useWindowSize().width >= BREAKPOINTS.L
  const unread = getBadgeText(page?.unreadNotificationCount ?? 0)
  // The first argument stays undefined until a page is there, which keeps loading apart from
  // having no unread notifications.
  useBadgeAnnouncement(page && Boolean(unread), `${label('Ref: Unread')} ${unread ?? 0}`)
  // Must come after the hooks, which have to run on each render. Polling therefore goes on while
  // the bell is hidden.
  if (hide) return null

  // No preview on the notifications page itself, on narrow windows or in the native app.
  const hasPreview = isHovered && isWide && !isOnItsPage && !bridge.isNative()
  const latest = hasPreview ? getLatest(page, currentLanguageCode) : []
  return (
    <div {...hoverProps}>
      <Popover
        isOpen={latest.length > 0}
        content={<LatestNotifications items={latest} />}
        onClickOutside={endHover}
      >
        <TitleBar.Widget
          label={label}
          labelKey="notifications"
          Icon={BellFill24Icon}
          iconOnTheLeft
          highlightText={unread}
          srOnlyText={unread && 'Ref: Unread'}
          linkTo={pagePaths.Notifications}
        />
      </Popover>
    </div>
  )
}
