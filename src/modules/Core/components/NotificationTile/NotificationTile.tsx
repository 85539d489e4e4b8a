/*
 * Draws one notification as a tile and decides what a press on it does. `useNotificationTarget`
 * picks one of three ways: an outside survey opens in the in-app browser, a known details page
 * opens by its path, and anything else shows its text in an alert. The tile gets that choice as
 * props, while the alert's open state stays in the hook. Words for the age come from
 * `useRelativeTime`.
 */
import { type ReactNode, useState } from 'react'
import { ClockIcon } from '@/assets/icons/legacy/ClockIcon'
import { ToolIcon } from '@/assets/icons/legacy/ToolIcon'
import { ContentIcon } from '@/assets/icons/line/ContentIcon'
import { EventIcon } from '@/assets/icons/legacy/EventIcon'
import { SurveyIcon } from '@/assets/icons/line/SurveyIcon'
import { Alert } from '@/components/molecules/Alert/Alert'
import { Tile } from '@/components/molecules/Tile/Tile'
import { IN_APP_BROWSER_OPTIONS } from '@/config/constants'
import { useLabel } from '@/helpers/hooks/useLabel'
import { tellFailure } from '@/helpers/tellFailure'
import { toTable } from '@/helpers/toTable'
import { SERVICE } from '@/modules/config/services'
import { bridge } from '@/native'
import { useAppSelector } from '@/store/hooks'
import { useCloseNotificationMutation } from '../../api/notifications/notificationsApi'
import type { NotificationItem } from '../../types/notifications'
import styles from './NotificationTile.module.css'
import { getDetailsPath, isOutsideSurvey } from './notificationTarget'
import { useRelativeTime } from './useRelativeTime'

const serviceIcons: Partial<Record<string, ReactNode>> = toTable({
  [SERVICE.CONTENT]: <ContentIcon />,
  [SERVICE.EVENT]: <EventIcon height={20} />,
  [SERVICE.SURVEY]: <SurveyIcon />,
  [SERVICE.SERVICE_REQUEST]: <ToolIcon height={20} />,
})

/**
 * Returns the props that make the tile pressable, together with the state of the alert and the
 * function that closes it.
 */
function useNotificationTarget(notification: NotificationItem, serviceName: string | undefined) {
  const [closeNotification] = useCloseNotificationMutation()
  const [isAlertOpen, setIsAlertOpen] = useState(false)
  const { id: notificationId, linkUrl = '' } = notification
  // Without an id there is nothing to close, so no request is sent.
  const markRead = () => notificationId && void closeNotification({ notificationId })

  const openSurvey = () =>
    bridge.openInApp(linkUrl, IN_APP_BROWSER_OPTIONS, '_blank').catch(tellFailure('The survey did not open'))
  // Closing the text also marks the notification as read.
  function dismissAlert() {
    setIsAlertOpen(false)
    markRead()
  }

  const path = getDetailsPath(notification, serviceName)
  const showText = () => setIsAlertOpen(true)
  // `onClick` is left undefined when there is a path, so that `to` alone decides. Without a path
  // `to` is undefined and the press opens the alert.
  const target = isOutsideSurvey(notification)
    ? { to: linkUrl, onClick: openSurvey }
    : { to: path, onClick: path ? undefined : showText }
  return { target: { ...target, onOpen: markRead }, isAlertOpen, dismissAlert }
}

/** A press opens the page that the notification is about, or its text if there is no such page. */
export function NotificationTile(notification: NotificationItem) {
  // The props are the notification itself, so callers spread it into the tile.
  const { title, message, serviceId, notificationDate, acknowledged } = notification
  const label = useLabel()
  // As long as the list lacks the service, the name is undefined: the tile then has no service
  // sticker, and a press shows the text, as `getDetailsPath` needs the name.
  const serviceName = useAppSelector(
    state => state.Core.services.list.find(({ id }) => id === serviceId)?.name,
  )
  // The text is empty for an unreadable date, and the tile then has no time tag.
  const { text: time } = useRelativeTime(notificationDate, label)
  const { target, isAlertOpen, dismissAlert } = useNotificationTarget(notification, serviceName)
  const surveySticker = { name: label('Ref: Survey'), icon: <SurveyIcon /> }
  const serviceSticker = serviceName && { name: serviceName, icon: serviceIcons[serviceName] }
  // An outside survey gets the survey sticker whatever its service is. A service without an entry
  // in `serviceIcons` shows its name without an icon.
  const sticker = isOutsideSurvey(notification) ? surveySticker : serviceSticker
  return (
    <>
      <Tile
        title={
          <>
            {!acknowledged && <span className="sr-only">{`${label('Ref: Unread')}: `}</span>}
            <span>{title}</span>
          </>
        }
        description={message}
        stickers={sticker ? [sticker] : []}
        tags={time ? [{ name: time, icon: <ClockIcon width={16} height={16} /> }] : []}
        isHighlight={!acknowledged}
        className={acknowledged ? undefined : styles.unread}
        {...target}
      />
      <Alert
        isOpen={isAlertOpen}
        header={title}
        message={message}
        buttons={[label('Ref: ok')]}
        onDismiss={dismissAlert}
      />
    </>
  )
}
