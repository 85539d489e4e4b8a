/*
 * Stacks an optional title, an optional explanation and the control in one frame. The title can
 * carry the current value, and the parts are independent: hiding the title leaves the explanation
 * in place.
 */
import type { ReactNode } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'
import styles from './Filters.module.css'

interface FilterWrapperProps {
  name?: string | undefined
  /**
   * False when there is nothing to show, in which case `withLabelValue` has to be off, or the
   * title would contain the word.
   */
  value?: string | false
  /** Shows `value` after the name. */
  withLabelValue?: boolean
  text?: ReactNode
  withTitle?: boolean | undefined
  /** Places the children before the title. */
  isButton?: boolean
  className?: string | undefined
  children?: ReactNode
  'data-testid'?: string | undefined
}

/** The layout of a filter: title, explanation and control. */
export function FilterWrapper({
  name = '',
  value,
  withLabelValue = false,
  text,
  withTitle = true,
  isButton = false,
  className,
  children,
  'data-testid': testId,
}: FilterWrapperProps) {
  // The name 'Distance' with the value '50 km' gives 'Distance: 50 km'. Without `withLabelValue`
  // the name stands alone, and an empty one leaves out the title.
  return (
    <div
      className={classNames(styles.frame, isButton && styles.reversed, className)}
      data-cy="filter-container"
      data-testid={partId(testId, 'filter-container')}
    >
      {withTitle && (name || withLabelValue) && (
        <Title tag={TitleTag.H2} size={TitleSize.BODYSBOLD} data-testid={partId(testId, 'title')}>
          {withLabelValue ? `${name}: ${value}` : name}
        </Title>
      )}
      {text && <div className="mb-L">{text}</div>}
      <div className={styles.content}>{children}</div>
    </div>
  )
}
