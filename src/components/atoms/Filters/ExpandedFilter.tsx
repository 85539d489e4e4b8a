/*
 * Shows the options in a line that can be scrolled by arrows, drawn only on the sides reported as
 * scrollable. Pressing an option has one of two effects: without `sectionRefs` it changes the
 * filter, with them it jumps to a section. The highlighted option follows the same split, from the
 * selected values or from the active section.
 */
import { useRef } from 'react'
import { ChevronLeftIcon } from '@/assets/icons/legacy/ChevronLeftIcon'
import { ChevronRightIcon } from '@/assets/icons/legacy/ChevronRightIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import { getScrollBehavior } from '@/helpers/getScrollBehavior'
import { partId } from '@/helpers/partId'
import type { FilterControlProps } from './filterProps'
import styles from './Filters.module.css'
import { OptionLine } from './OptionLine'
import { useScrollableSides } from './useScrollableSides'
import { useSectionIndex } from './useSectionIndex'

/**
 * Pixels scrolled by one press of an arrow.
 */
const ARROW_STEP = 150

/**
 * A scrollable row of options with arrow buttons. With `sectionRefs`, an option scrolls to its section of the list
 * instead of filtering it.
 */
export function ExpandedFilter(props: FilterControlProps) {
  const { filter, options, selectedValues, label, onChange, sectionRefs, activeSectionIndex, testId } = props
  // Shared by the arrows and both hooks, so it must stay on the element that scrolls.
  const line = useRef<HTMLDivElement>(null)
  const sides = useScrollableSides(line)
  const { activeIndex, jumpTo } = useSectionIndex(line, sectionRefs, activeSectionIndex)
  // The leading default option has no section. Dropping it lines up the indexes: of all, one and
  // two, `one` gets index 0 and so the first section.
  const shownOptions = sectionRefs && options[0]?.default ? options.slice(1) : options

  const drawArrow = (side: 'left' | 'right') => (
    <span className={styles.arrow}>
      <Button
        look={ButtonLook.TERTIARY}
        size={Size.SMALL}
        affix={side === 'left' ? ChevronLeftIcon : ChevronRightIcon}
        aria-label={label(side === 'left' ? 'scrollLeftButton' : 'scrollRightButton')}
        data-cy={`categories-${side}-button`}
        data-testid={partId(testId, `categories-${side}-button`)}
        onClick={() =>
          line.current?.scrollBy({
            left: side === 'left' ? -ARROW_STEP : ARROW_STEP,
            behavior: getScrollBehavior(),
          })
        }
      />
    </span>
  )

  return (
    <div className={styles.strip}>
      {sides.left && drawArrow('left')}
      <OptionLine
        ref={line}
        options={shownOptions}
        isSelected={({ value }, index) =>
          sectionRefs ? index === activeIndex : selectedValues.includes(value)
        }
        onPress={({ value }, index) => {
          // Only a filter with `multiple` can be switched off by a press: with 'one' chosen,
          // pressing it reports false. Otherwise each press reports true, even on the chosen
          // option.
          if (sectionRefs) jumpTo(index)
          else onChange(value, !(filter.multiple && selectedValues.includes(value)))
        }}
        getTestId={value => partId(testId, `option-${filter.id}-${value}`)}
      />
      {sides.right && drawArrow('right')}
    </div>
  )
}
