/*
 * Shows the notifications in two groups, this week's and earlier ones. `useNotificationsPage`
 * supplies the loaded page, `renderList` splits its items at the last Monday, and `SeeMore`
 * requests the next page. Neither the button for more nor the one that marks as read uses a
 * response itself; the list is drawn from what the hook returns.
 */
import { Bell24Icon } from '@/assets/icons/line/Bell24Icon'
import { NotificationsIllustration } from '@/assets/illustrations/NotificationsIllustration'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { DEFAULT_PAGE_SIZE } from '@/config/constants'
import { addDays, toLocalDate } from '@/helpers/dateTime'
import { useToday } from '@/helpers/hooks/useToday'
import { readDateTime } from '@/helpers/readDateTime'
import { getNextPageIndex } from '../../api/notifications/mergePages'
import {
  useCloseNotificationMutation,
  useLazyGetNotificationsQuery,
} from '../../api/notifications/notificationsApi'
import { getCoreConfigs } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useNotificationsPage } from '../../hooks/useNotificationsPage'
import type { NotificationItem, NotificationsPage } from '../../types/notifications'
import styles from './NotificationsList.module.css'
import { NotificationsSection } from './NotificationsSection'

/** Weeks begin on Monday. */
function useStartOfWeek() {
  const today = toLocalDate(useToday())
  // `getDay` is 0 on Sunday, so the shift by 6 counts the days since Monday: Sunday gives 6,
  // Monday 0 and Wednesday (3 + 6) % 7 = 2.
  return addDays(today, -((today.getDay() + 6) % 7))
}

/**
 * Asks for the page that follows the loaded ones. The button is disabled once as many items are
 * loaded as the total states.
 */
function SeeMore({ page, isFetching }: { page: NotificationsPage; isFetching: boolean }) {
  const label = useCoreTranslation('NotificationsList')
  const [getNotifications] = useLazyGetNotificationsQuery()
  return (
    <Button
      look={ButtonLook.SECONDARY}
      className={styles.more}
      disabled={page.items.length >= page.total}
      loading={isFetching}
      onClick={() => void getNotifications({ pageIndex: getNextPageIndex(page) })}
    >
      {label('Ref: See more')}
    </Button>
  )
}

export default function NotificationsList() {
  const label = useCoreTranslation('NotificationsList')
  const { query, page, isOff } = useNotificationsPage()
  const [closeNotification] = useCloseNotificationMutation()
  const { showNotificationsSeeMore, showMarkAllRead } = getCoreConfigs()
  // Empty until the first page has arrived.
  const items = page?.items ?? []
  const emptyTitle = label('Ref: No notifications')
  const startOfWeek = useStartOfWeek()

  // Draws the groups for `ListPage`. The check for `page` also lets `SeeMore` rely on a defined
  // page.
  function renderList() {
    if (!page || items.length === 0)
      return <WidgetPlaceholder icon={<Bell24Icon stroke="currentColor" />} title={emptyTitle} />
    // A notification without a readable date counts as this week's: it falls back to
    // `startOfWeek`, which is not before itself. The two filters are exact opposites, so each item
    // lands in one group.
    const isEarlier = ({ notificationDate }: NotificationItem) =>
      (readDateTime(notificationDate) ?? startOfWeek) < startOfWeek
    return (
      <div className={styles.groups}>
        <NotificationsSection
          title={label('Ref: This week')}
          items={items.filter(item => !isEarlier(item))}
        />
        <NotificationsSection title={label('Ref: Earlier')} items={items.filter(isEarlier)} />
        {showNotificationsSeeMore && <SeeMore page={page} isFetching={query.isFetching} />}
      </div>
    )
  }

  // Sends one request per loaded item, without waiting for any of them.
  function markAllRead() {
    for (const { id } of items) void closeNotification({ notificationId: id })
  }
  // With `isOff` the page template gets no query. Infinite scroll is disabled, as further pages
  // are requested by the `SeeMore` button. The button that marks as read needs both its setting
  // and a count of unread notifications above zero.
  return (
    <ListPage
      title={label('Ref: Page title')}
      items={items}
      query={isOff ? undefined : query}
      placeholders={
        <div className={styles.group}>
          <div className={styles.awaitedTitle}>
            <Skeleton width="8rem" />
          </div>
          <TilePlaceholders count={DEFAULT_PAGE_SIZE} withoutImage withoutActions lines={4} />
        </div>
      }
      config={{ disableInfiniteScroll: true }}
      illustration={<NotificationsIllustration />}
      actions={
        showMarkAllRead &&
        Boolean(page?.unreadNotificationCount) && (
          <Button look={ButtonLook.SECONDARY} onClick={markAllRead}>
            {label('Ref: Mark all read', { textTransform: 'capitalize' })}
          </Button>
        )
      }
      customListRenderer={renderList}
      noResults={{ title: emptyTitle }}
    />
  )
}
