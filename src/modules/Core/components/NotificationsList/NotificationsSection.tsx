/*
 * Draws one titled group of notification tiles.
 */
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { SimpleTilesList } from '@/components/molecules/TilesList/SimpleTilesList'
import type { NotificationItem } from '../../types/notifications'
import { NotificationTile } from '../NotificationTile/NotificationTile'
import styles from './NotificationsList.module.css'

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderNotification = (notification: NotificationItem) => <NotificationTile {...notification} />

export function NotificationsSection({ title, items }: { title: string; items: NotificationItem[] }) {
  // An empty group disappears together with its title, so no heading stands above nothing.
  if (items.length === 0) return null
  return (
    <section className={styles.group}>
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINEXS}>
        {title}
      </Title>
      <SimpleTilesList items={items} itemRenderer={renderNotification} />
    </section>
  )
}
