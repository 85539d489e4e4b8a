/*
 * Renders a small button that shows how many filters are active, with a separate text for screen
 * readers.
 */
import { FilterIcon } from '@/assets/icons/legacy/FilterIcon'
import { BadgePlacement, BadgePosition, Button, ButtonLook } from '@/components/atoms/Button/Button'
import { FilterWrapper } from '@/components/atoms/Filters/FilterWrapper'
import { Size } from '@/config/constants'
import { partId } from '@/helpers/partId'

interface FilterButtonProps {
  label: string
  srOnlyLabel: string
  onClick: () => void
  /** The number of active filters, shown in a badge unless it is 0. */
  selectedNum: number
  badgePosition?: BadgePosition
  badgePlacement?: BadgePlacement
  look?: ButtonLook
  /**
   * Goes to the wrapper, not to the button inside it.
   */
  className?: string
  'data-testid'?: string | undefined
}

/**
 * The badge takes a string, so 3 becomes "3", while 0 gives undefined and no badge. The space
 * before the second text keeps the two labels from running together when read aloud. The test ids
 * of the button and the label are both derived from the wrapper's.
 */
export const FilterButton = ({
  label,
  srOnlyLabel,
  onClick,
  selectedNum,
  badgePosition = BadgePosition.RIGHT,
  badgePlacement = BadgePlacement.INNER,
  look = ButtonLook.SECONDARY,
  className,
  'data-testid': testId,
}: FilterButtonProps) => (
  <FilterWrapper isButton className={className} data-testid={testId}>
    <Button
      look={look}
      size={Size.SMALL}
      affix={FilterIcon}
      badge={selectedNum > 0 ? String(selectedNum) : undefined}
      badgePosition={badgePosition}
      badgePlacement={badgePlacement}
      data-testid={partId(testId, 'button')}
      onClick={onClick}
    >
      <span data-testid={partId(testId, 'label')}>{label}</span>
      <span className="sr-only"> {srOnlyLabel}</span>
    </Button>
  </FilterWrapper>
)
