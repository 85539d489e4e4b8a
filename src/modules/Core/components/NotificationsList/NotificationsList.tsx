import dayjs from 'dayjs'
import isoWeek from 'dayjs/plugin/isoWeek'
import { NotificationsIllustration } from '@/assets/illustrations/NotificationsIllustration'
import { Bell24Icon } from '@/assets/icons/line/Bell24Icon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { TileList } from '@/components/molecules/Tile/TileList'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import {
  useCloseNotificationMutation,
  useLazyGetNotificationsQuery,
} from '../../api/notifications/notificationsApi'
import { getNextPageIndex } from '../../api/notifications/mergePages'
import { getCoreConfigs } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useNotificationsPage } from '../../hooks/useNotificationsPage'
import type { NotificationItem, NotificationsPage } from '../../types/notifications'
import { NotificationTile } from '../NotificationTile/NotificationTile'

dayjs.extend(isoWeek)

function NotificationsSection({ title, items }: { title: string; items: NotificationItem[] }) {
  if (items.length === 0) return null
  return (
    <section>
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINEXS}>
        {title}
      </Title>
      <TileList>
        {items.map(item => (
          <NotificationTile key={item.id} {...item} />
        ))}
      </TileList>
    </section>
  )
}

function SeeMore({ page, isFetching }: { page: NotificationsPage; isFetching: boolean }) {
  const label = useCoreTranslation('NotificationsList')
  const [getNotifications] = useLazyGetNotificationsQuery()
  if (!getCoreConfigs().showNotificationsSeeMore) return null
  return (
    <Button
      look={ButtonLook.SECONDARY}
      disabled={page.items.length >= page.total}
      loading={isFetching}
      onClick={() => void getNotifications({ pageIndex: getNextPageIndex(page) })}
    >
      {label('Ref: See more')}
    </Button>
  )
}

/** All notifications, this week's first. */
export default function NotificationsList() {
  const label = useCoreTranslation('NotificationsList')
  const { page, isFetching, isLoading } = useNotificationsPage()
  const [closeNotification] = useCloseNotificationMutation()
  const items = page?.items ?? []
  const monday = dayjs().startOf('isoWeek')
  const isThisWeek = ({ notificationDate }: NotificationItem) =>
    !dayjs(notificationDate).isBefore(monday, 'day')

  function markAllRead() {
    for (const { id, acknowledged } of items)
      if (!acknowledged) void closeNotification({ notificationId: id })
  }
  const canMarkAll = getCoreConfigs().showMarkAllRead && Boolean(page?.unreadNotificationCount)
  return (
    <ListPage
      title={label('Ref: Page title')}
      items={items}
      isLoading={isLoading}
      config={{ disableInfiniteScroll: true }}
      aside={
        <Column.Complementary>
          <NotificationsIllustration />
        </Column.Complementary>
      }
      actions={
        canMarkAll && (
          <ActionsBar>
            <Button onClick={markAllRead}>
              {label('Ref: Mark all read', { textTransform: 'capitalize' })}
            </Button>
          </ActionsBar>
        )
      }
      customListRenderer={() =>
        page && items.length > 0 ? (
          <>
            <NotificationsSection title={label('Ref: This week')} items={items.filter(isThisWeek)} />
            <NotificationsSection
              title={label('Ref: Earlier')}
              items={items.filter(item => !isThisWeek(item))}
            />
            <SeeMore page={page} isFetching={isFetching} />
          </>
        ) : (
          <WidgetPlaceholder icon={<Bell24Icon />} title={label('Ref: No notifications')} />
        )
      }
    />
  )
}
