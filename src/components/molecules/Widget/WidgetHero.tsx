import type { CSSProperties, ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './WidgetHero.module.css'

interface WidgetHeroProps {
  /** The URL of the background image. */
  background?: string
  message?: ReactNode
  username?: ReactNode
  className?: string
  'data-testid'?: string
}

/** The greeting at the top of the home page. */
export function WidgetHero({
  background,
  message,
  username,
  className,
  'data-testid': testId = 'wrapper-hero',
}: WidgetHeroProps) {
  return (
    <div
      className={classNames(styles.hero, background && styles.withPicture, className)}
      style={
        background ? ({ '--hero-picture': `url(${JSON.stringify(background)})` } as CSSProperties) : undefined
      }
      data-testid={testId}
    >
      <p className={styles.message} data-testid="hero-message">
        {message}
      </p>
      <p className={styles.username} data-testid="hero-username">
        {username}
      </p>
    </div>
  )
}
