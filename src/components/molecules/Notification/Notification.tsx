/*
 * Shows a banner with an optional icon, title, text, image and buttons, and remembers by itself
 * whether it was dismissed or collapsed. The look sets the style, can replace the icon, and
 * decides which button looks the actions and the collapse button use. In a collapsible notice the
 * children move from under the title to a section below a divider, which the collapse button shows
 * and hides. Dismissing hides the notice from within, so the caller does not have to stop
 * rendering it.
 */
import { useState, type ComponentProps, type MouseEvent, type ReactNode } from 'react'
import { InformationIcon } from '@/assets/icons/legacy/InformationIcon'
import { WarningIcon } from '@/assets/icons/legacy/WarningIcon'
import type { Button } from '@/components/atoms/Button/Button'
import { DismissButton } from '@/components/atoms/DismissButton/DismissButton'
import { Divider } from '@/components/atoms/Divider/Divider'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import styles from './Notification.module.css'
import { NotificationActions } from './NotificationActions'
import { NotificationCollapse } from './NotificationCollapse'

/**
 * The values are used as keys of the CSS module in `styles[look]` and of `FIXED_ICONS`, so
 * renaming one means changing it there, too.
 */
export const NotificationLook = {
  SUCCESS: 'success',
  ERROR: 'error',
  INFO: 'info',
  MESSAGE: 'message',
  DETAILS: 'details',
} as const
export type NotificationLook = (typeof NotificationLook)[keyof typeof NotificationLook]

/**
 * A look without an entry here shows the caller's `icon`.
 */
const FIXED_ICONS: Partial<Record<NotificationLook, ReactNode>> = {
  error: <WarningIcon />,
  details: <InformationIcon />,
}

export interface NotificationProps {
  look?: NotificationLook
  title?: ReactNode
  /** Ignored with the looks ERROR and DETAILS, which have icons of their own. */
  icon?: ReactNode
  img?: ReactNode
  /** Keeps it in view while the user scrolls, as they may be far down the page when it appears. */
  isSticky?: boolean
  /**
   * A class name for the outer element, added after the notice's own.
   */
  inheritStyle?: string
  children?: ReactNode
  /**
   * The props of one button each, in the order in which they appear.
   */
  actions?: ComponentProps<typeof Button>[]
  /**
   * Puts the children below the divider, where they can be hidden; the title stays in view.
   */
  isCollapsable?: boolean
  dismissable?: boolean
  onDismiss?: (event: MouseEvent) => void
  'data-cy'?: string
  'data-testid'?: string
}

export function Notification({
  look = NotificationLook.INFO,
  title,
  icon,
  img,
  isSticky = false,
  inheritStyle,
  children,
  actions,
  isCollapsable = false,
  dismissable = false,
  onDismiss,
  'data-cy': dataCy = 'notification',
  'data-testid': testId = 'notification',
}: NotificationProps) {
  const label = useLabel()
  // Nothing sets this back to true. To show a dismissed notice again, the caller has to mount a
  // new one, for example with a different `key`.
  const [isVisible, setIsVisible] = useState(true)
  // The notice starts open, so its text can be read without a press. Without `isCollapsable` there
  // is no button to change this, and it stays false.
  const [isCollapsed, setIsCollapsed] = useState(false)
  // This has to stay below the hooks, as React needs the same ones to run in every render.
  if (!isVisible) return null

  // With the look `error`, the warning icon wins even if `icon` is given. With `success`, the
  // table has no entry and `icon` is used; if that is missing as well, the icon's wrapper is left
  // out.
  const shownIcon = FIXED_ICONS[look] ?? icon
  // INFO is also the default look, so a notice without a `look` gets the buttons made for the
  // primary colour.
  const isOnPrimary = look === NotificationLook.INFO

  return (
    <div
      className={classNames(styles.notification, styles[look], isSticky && styles.sticky, inheritStyle)}
      // Screen readers announce a live region that appears together with its text only if it is an alert.
      role="alert"
      aria-live="assertive"
      aria-atomic="true"
      data-testid={testId}
    >
      <div
        className={classNames(styles.top, isCollapsable && styles.centred)}
        data-cy={dataCy}
        data-testid={`${testId}-top-content`}
      >
        {shownIcon && (
          <div className={styles.icon} data-cy="notification-icon-wrapper">
            <span data-cy="notification-icon">{shownIcon}</span>
          </div>
        )}
        <div className={styles.content}>
          <div className={styles.text}>
            {title && (
              <Title
                tag={TitleTag.PARAGRAPH}
                size={look === NotificationLook.MESSAGE ? TitleSize.BODYMBOLD : TitleSize.BODYSBOLD}
                data-cy="notification-title"
              >
                {title}
              </Title>
            )}
            {!isCollapsable && children && <div data-cy="notification-content">{children}</div>}
          </div>
          {isCollapsable && (
            <NotificationCollapse
              isCollapsed={isCollapsed}
              isOnPrimary={isOnPrimary}
              onToggle={() => setIsCollapsed(!isCollapsed)}
              data-testid={`${testId}-collapse-btn`}
            />
          )}
          {actions && (
            <NotificationActions actions={actions} isOnPrimary={isOnPrimary} data-testid={testId} />
          )}
        </div>
        {img && <div className={styles.image}>{img}</div>}
        {dismissable && (
          <div className={styles.dismiss}>
            <DismissButton
              label={label}
              collapsed={isCollapsed}
              hideNotification={() => setIsVisible(false)}
              onDismiss={onDismiss}
              data-testid="notification-dismiss-btn"
            />
          </div>
        )}
      </div>
      {isCollapsable && !isCollapsed && (
        <>
          <Divider data-testid={`${testId}-divider`} />
          <div className={styles.more} data-cy="notification-collapsable-content">
            {children}
          </div>
        </>
      )}
    </div>
  )
}
