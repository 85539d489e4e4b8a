/*
 * Lays out a message with an optional icon above its heading and an optional button below it; all
 * text and elements come from the caller.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './InfoMessage.module.css'

export interface InfoMessageProps {
  icon?: ReactNode
  title?: ReactNode
  button?: ReactNode
  iconClasses?: string
  infoMessageClasses?: string
  /**
   * Replaces the default title style, whereas `iconClasses` and `infoMessageClasses` are added to
   * theirs.
   */
  titleClasses?: string
  'data-cy'?: string
  'data-testid'?: string
}

/**
 * Both test ids have a default, so several messages on one page share them unless the caller
 * passes its own.
 */
export function InfoMessage({
  icon,
  title,
  button,
  iconClasses,
  infoMessageClasses,
  titleClasses,
  'data-cy': dataCy = 'info-message',
  'data-testid': testId = 'info-message',
}: InfoMessageProps) {
  return (
    <div
      className={classNames('InfoMessage', styles.message, infoMessageClasses)}
      data-cy={dataCy}
      data-testid={testId}
    >
      {icon && (
        <div className={classNames(styles.icon, iconClasses)} data-cy="info-message-icon">
          {icon}
        </div>
      )}
      <h6 className={titleClasses ?? styles.title} data-cy="info-message-title">
        {title}
      </h6>
      {button}
    </div>
  )
}
