/*
 * Shows options as a grid of toggle cards, collapsed to the first few when there are many.
 * useCardSelection holds the selection and handles the presses, while this component decides which
 * cards are visible and where the focus goes. The "See more" card flips isReduced, which changes
 * the visible options and, after the render, runs the effect that moves the focus.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { Button } from 'react-aria-components/Button'
import { EllipsisIcon } from '@/assets/icons/legacy/EllipsisIcon'
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'
import styles from './MultiCardSelect.module.css'
import { useCardSelection, type CardChange } from './useCardSelection'

interface CardOption {
  /**
   * Serves as React key and as the entry in the selection, so it must be unique among the options.
   */
  value: string
  label: string
  icon?: ReactNode
  'data-testid'?: string
}

interface MultiCardSelectProps {
  options: CardOption[]
  onChange?: (change: CardChange) => void
  isMultiple?: boolean
  values?: string[]
  isBoldLabel?: boolean
  /**
   * The columns share the grid as repeat(3, minmax(0, 1fr)) by default. The minimum of 0 lets a
   * column get narrower than its longest word, so the columns stay equal.
   */
  columns?: number
  columnWidth?: string
  /** The number of cards in the collapsed list, including the "See more" card. */
  nbItemsInReducedView?: number
  labelSeeMore?: string
  labelSeeLess?: string
  /** In a single choice, the selected card can't be deselected. */
  preventUnselect?: boolean
  iconOnTheLeft?: boolean
  /** Read by screen readers after each card's label. */
  name?: string
  optionClassName?: string
  'data-testid'?: string
}

export function MultiCardSelect({
  options,
  onChange,
  isMultiple = true,
  values = [],
  isBoldLabel = true,
  columns = 3,
  columnWidth = '1fr',
  nbItemsInReducedView = 5,
  labelSeeMore = 'See more',
  labelSeeLess = 'See less',
  preventUnselect = false,
  iconOnTheLeft = false,
  name = '',
  optionClassName,
  'data-testid': testId,
}: MultiCardSelectProps) {
  // Defined only for a sole option. useCardSelection selects it by itself when preventUnselect is
  // set and nothing is selected.
  const onlyValue = options.length === 1 ? options[0]?.value : undefined
  const { selected, press } = useCardSelection({ values, onlyValue, isMultiple, preventUnselect, onChange })
  const [isReduced, setIsReduced] = useState(true)
  const grid = useRef<HTMLDivElement>(null)

  // One place is kept for the "See more" card, so the default of 5 shows four options.
  const reducedCount = nbItemsInReducedView - 1
  // With the default, four options are all shown without the extra card, while five show four and
  // hide one. The card stays when the list is expanded, to collapse it again.
  const hasMoreCard = options.length > reducedCount
  const shownOptions = isReduced ? options.slice(0, reducedCount) : options

  // Expanding moves the focus to the first card that was hidden, collapsing to the "See more" card.
  const moveFocus = useEffectEvent((isReduced: boolean) => {
    // Counts on one button per option, in order, and the "See more" card last. By default index 4
    // is the fifth option, the first that was hidden. A button inside an option's icon would shift
    // that index.
    const cards = [...(grid.current?.querySelectorAll('button') ?? [])]
    if (hasMoreCard) cards.at(isReduced ? -1 : reducedCount)?.focus()
  })
  // An effect, because the revealed cards must be in the DOM before they can take the focus. It
  // depends on isReduced alone, so options that arrive later don't move the focus.
  useEffect(() => moveFocus(isReduced), [isReduced])

  return (
    <div
      ref={grid}
      className={styles.grid}
      style={{ gridTemplateColumns: `repeat(${columns}, minmax(0, ${columnWidth}))` }}
      data-testid={testId}
    >
      {shownOptions.map(option => (
        <div key={option.value} data-testid={partId(testId, 'multicard-displayed-options')}>
          <Button
            className={classNames(
              styles.card,
              iconOnTheLeft && styles.inRow,
              selected.includes(option.value) && styles.selected,
            )}
            aria-pressed={selected.includes(option.value)}
            onPress={() => press(option.value)}
            data-testid={`multi-card-select-item-${option['data-testid']}`}
          >
            {option.icon && <span aria-hidden>{option.icon}</span>}
            <span className={classNames(styles.label, isBoldLabel && styles.bold, optionClassName)}>
              {option.label}
            </span>
            {name && <span className="sr-only">{name}</span>}
          </Button>
        </div>
      ))}
      {hasMoreCard && (
        <Button
          className={classNames(styles.card, styles.more, iconOnTheLeft && styles.inRow)}
          aria-expanded={!isReduced}
          onPress={() => setIsReduced(!isReduced)}
          data-testid={partId(testId, 'multicard-more')}
        >
          {isReduced && <EllipsisIcon aria-hidden width={20} height={20} />}
          <span className={classNames(styles.label, styles.bold)}>
            {isReduced ? labelSeeMore : labelSeeLess}
          </span>
          {name && <span className="sr-only">{name}</span>}
        </Button>
      )}
    </div>
  )
}
