import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import type { NotificationItem } from '../../types/notifications'
import { NotificationTile } from '../NotificationTile/NotificationTile'
import styles from './NotificationsWidget.module.css'

export default function LatestNotifications({ items }: { items: NotificationItem[] }) {
  const label = useCoreTranslation('NotificationsWidget')
  const navigate = useNavigate()
  return (
    <div className={styles.latest}>
      {items.map(item => (
        <NotificationTile key={item.id} {...item} />
      ))}
      <Button look={ButtonLook.SECONDARY} onClick={() => navigate(pagePaths.Notifications)}>
        {label('Ref: See all notifications')}
      </Button>
    </div>
  )
}
