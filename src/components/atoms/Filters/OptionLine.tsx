import type { Ref } from 'react'
import type { FilterOption } from '@/components/templates/ListPage/types'
import styles from './Filters.module.css'
import { OptionButton } from './OptionButton'

interface OptionLineProps {
  options: FilterOption[]
  isSelected: (option: FilterOption, index: number) => boolean
  onPress: (option: FilterOption, index: number) => void
  getTestId: (value: string) => string | undefined
  ref?: Ref<HTMLDivElement>
}

/** Option buttons on one line that scrolls sideways. */
export const OptionLine = ({ options, isSelected, onPress, getTestId, ref }: OptionLineProps) => (
  <div ref={ref} className={styles.line}>
    {options.map((option, index) => (
      <OptionButton
        key={option.value}
        label={option.label}
        isSelected={isSelected(option, index)}
        data-testid={getTestId(option.value)}
        onPress={() => onPress(option, index)}
      />
    ))}
  </div>
)
