/*
 * Shows the facility's name, an optional button and the day of a menu. The caller supplies the day
 * and the labels, while the current date and language come from hooks, and `getDayName` makes the
 * visible name from these four.
 */
import type { ReactNode } from 'react'
import { TimeIcon } from '@/assets/icons/legacy/TimeIcon'
import { getDayName } from '@/components/atoms/Filters/dayFilter'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import type { Label } from '@/helpers/hooks/useLabel'
import { useToday } from '@/helpers/hooks/useToday'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import styles from './MenuHeader.module.css'

interface MenuHeaderProps {
  /** Undefined while the facility is loading. */
  facilityTitle: string | undefined
  day: string
  label: Label
  /** A button for the facility's details. */
  children?: ReactNode
}

/** The facility and the day of a menu. */
export function MenuHeader({ facilityTitle, day, label, children }: MenuHeaderProps) {
  const { currentLanguageCode } = useLanguage()
  const today = useToday()
  // Without a title, the heading is left out entirely, so no empty heading is announced while the
  // facility loads. The day and the children don't wait for it.
  return (
    <header>
      <div className={styles.facility}>
        {facilityTitle && (
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {facilityTitle}
          </Title>
        )}
        {children}
      </div>
      <p className={styles.day}>
        <TimeIcon aria-hidden />
        <span>{getDayName(day, today, label, currentLanguageCode)}</span>
      </p>
    </header>
  )
}
