import type { CSSProperties, ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './WidgetHero.module.css'

interface WidgetHeroProps {
  /** The URL of the background image, which fades in over the site's colour. */
  background?: string | null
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
    <div className={classNames(styles.hero, className)} data-testid={testId}>
      {background && (
        <div
          className={classNames(styles.picture, 'fadeIn')}
          style={{ '--picture': `url(${JSON.stringify(background)})` } as CSSProperties}
        />
      )}
      <p className={styles.message} data-testid="hero-message">
        {message}
      </p>
      <p className={styles.username} data-testid="hero-username">
        {username}
      </p>
    </div>
  )
}
