/*
 * A small toggle button for one filter option. It keeps no state: the parent passes `isSelected`
 * and reacts to `onPress`.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import styles from './Filters.module.css'

interface OptionButtonProps {
  label: string
  isSelected: boolean
  onPress: () => void
  'data-testid'?: string | undefined
}

/**
 * The state is given by look and class for the eye, and by `aria-pressed` for screen readers.
 */
export const OptionButton = ({ label, isSelected, onPress, 'data-testid': testId }: OptionButtonProps) => (
  <Button
    look={isSelected ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
    size={Size.SMALL}
    className={isSelected ? undefined : styles.unselected}
    aria-pressed={isSelected}
    data-cy="filter-option-expanded"
    data-testid={testId}
    onClick={onPress}
  >
    <span className={styles.optionLabel}>{label}</span>
  </Button>
)
