/*
 * Draws options as a row of toggle buttons and leaves selection to its parent, which is asked
 * about each option and told of each press. The number of options decides the layout, and the
 * length of a label whether it gets a tooltip.
 */
import type { Ref } from 'react'
import { Tooltip, TooltipPlace } from '@/components/atoms/Tooltip/Tooltip'
import { classNames } from '@/helpers/classNames'
import styles from './Filters.module.css'
import { OptionButton } from './OptionButton'
import type { FilterOption } from './types'

interface OptionLineProps {
  options: FilterOption[]
  /**
   * The index is the position in `options` as passed in. Parents may match it to something else,
   * such as sections of a list.
   */
  isSelected: (option: FilterOption, index: number) => boolean
  onPress: (option: FilterOption, index: number) => void
  getTestId: (value: string) => string | undefined
  ref?: Ref<HTMLDivElement>
}

/** Longer labels are truncated, and shown in full by a tooltip. */
const MAX_LABEL_LENGTH = 15

/** More options than these scroll instead of wrapping. */
const FEW = 3

/**
 * Three options still use the short layout, and a fourth switches to the long one. The ref is on
 * the row itself, so a parent can measure and scroll it.
 */
export const OptionLine = ({ options, isSelected, onPress, getTestId, ref }: OptionLineProps) => (
  <div ref={ref} className={classNames(styles.line, options.length > FEW ? styles.long : styles.short)}>
    {options.map((option, index) => {
      const button = (
        <OptionButton
          label={option.label}
          isSelected={isSelected(option, index)}
          data-testid={getTestId(option.value)}
          onPress={() => onPress(option, index)}
        />
      )
      // A label of 15 characters stands alone, one of 16 gets the tooltip. The key is on the span,
      // which both cases share.
      return (
        <span key={option.value}>
          {option.label.length > MAX_LABEL_LENGTH ? (
            <Tooltip content={option.label} place={TooltipPlace.Top} tab-index={-1}>
              {button}
            </Tooltip>
          ) : (
            button
          )}
        </span>
      )
    })}
  </div>
)
