import type { ComponentType, ReactNode } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import styles from './ContentTitle.module.css'

/** The id of an item's name. It labels the `<main>` element if the title bar shows something else. */
export const CONTENT_HEADING = 'content-heading'

interface ContentTitleProps {
  /** A string is rendered as a heading, anything else as it is. */
  title: ReactNode
  subtitle?: ReactNode
  subtitleIcon?: ComponentType<{ className?: string }>
  className?: string
  'data-testid'?: string
}

export function ContentTitle({
  title,
  subtitle,
  subtitleIcon: SubtitleIcon,
  className,
  'data-testid': testId,
}: ContentTitleProps) {
  return (
    <div className={className} data-testid={testId}>
      {subtitle && (
        <div className={styles.subtitle}>
          {SubtitleIcon && <SubtitleIcon className={styles.icon} />}
          <Title size={TitleSize.BODYSBOLD} className={styles.text}>
            {subtitle}
          </Title>
        </div>
      )}
      {typeof title === 'string' ? (
        <Title id={CONTENT_HEADING} tag={TitleTag.H2} size={TitleSize.HEADLINES}>
          {title}
        </Title>
      ) : (
        title
      )}
    </div>
  )
}
