/*
 * Renders steps in order as a numbered list element, each with a marker, a name and an optional
 * date. A completed step also gets a check mark: the icon is hidden from screen readers, and the
 * "✓" text takes its place for them.
 */
import type { ReactNode } from 'react'
import { CheckIcon } from '@/assets/icons/legacy/CheckIcon'
import { classNames } from '@/helpers/classNames'
import styles from './Timeline.module.css'

interface TimelineStep {
  name: ReactNode
  date?: ReactNode
  isComplete: boolean
}

export const Timeline = ({ items = [] }: { items?: TimelineStep[] }) => (
  <ol className={styles.timeline}>
    {items.map(({ name, date, isComplete }, index) => (
      <li key={index} className={styles.step}>
        <span className={classNames(styles.marker, isComplete && styles.complete)}>
          {isComplete && (
            <>
              <CheckIcon aria-hidden />
              <span className="sr-only">✓</span>
            </>
          )}
        </span>
        <span className="bodySBold">{name}</span>
        <span className="bodySDefault">{date}</span>
      </li>
    ))}
  </ol>
)
