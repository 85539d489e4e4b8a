import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { TileList } from '@/components/molecules/Tile/TileList'
import type { NotificationItem } from '../../types/notifications'
import { NotificationTile } from '../NotificationTile/NotificationTile'
import styles from './NotificationsList.module.css'

export function NotificationsSection({ title, items }: { title: string; items: NotificationItem[] }) {
  if (items.length === 0) return null
  return (
    <section className={styles.group}>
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
