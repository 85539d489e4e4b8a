import type { ReactNode, Ref } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Tooltip, TooltipPlace } from '@/components/atoms/Tooltip/Tooltip'
import { Size } from '@/config/constants'
import styles from './Filters.module.css'

interface OptionButtonProps {
  label: string
  isSelected: boolean
  onPress: () => void
  ref?: Ref<HTMLSpanElement>
  'data-testid'?: string | undefined
}

/** Labels beyond this length are cut and told in full by a tooltip. */
const MAX_LABEL_LENGTH = 15

export function OptionButton({ label, isSelected, onPress, ref, 'data-testid': testId }: OptionButtonProps) {
  const button: ReactNode = (
    <Button
      look={isSelected ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
      size={Size.SMALL}
      aria-pressed={isSelected}
      data-cy="filter-option-expanded"
      data-testid={testId}
      onClick={onPress}
    >
      <span className={styles.optionLabel}>{label}</span>
    </Button>
  )
  return (
    <span ref={ref} className={styles.option}>
      {label.length > MAX_LABEL_LENGTH ? (
        <Tooltip content={label} place={TooltipPlace.Top} tab-index={-1}>
          {button}
        </Tooltip>
      ) : (
        button
      )}
    </span>
  )
}
