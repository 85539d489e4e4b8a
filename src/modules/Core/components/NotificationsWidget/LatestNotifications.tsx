/*
 * Shows the given notifications as tiles, with a button below that opens the page with all of
 * them.
 */
import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { TileList } from '@/components/molecules/Tile/TileList'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import type { NotificationItem } from '../../types/notifications'
import { NotificationTile } from '../NotificationTile/NotificationTile'
import styles from './NotificationsWidget.module.css'

/**
 * The list is drawn as it comes: choosing, ordering and limiting the items is up to the caller.
 * `NotificationTile` takes the fields of the item as its props, hence the spread.
 */
export default function LatestNotifications({ items }: { items: NotificationItem[] }) {
  const label = useCoreTranslation('NotificationsWidget')
  const navigate = useNavigate()
  return (
    <div className={styles.latest}>
      <TileList>
        {items.map(item => (
          <NotificationTile key={item.id} {...item} />
        ))}
      </TileList>
      <Button
        look={ButtonLook.SECONDARY}
        className={styles.all}
        onClick={() => navigate(pagePaths.Notifications)}
      >
        {label('Ref: See all notifications')}
      </Button>
    </div>
  )
}
