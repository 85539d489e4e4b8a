/*
 * Renders a whole filter as one checkbox, labelled with the filter's name. The first option
 * supplies the value that is reported together with the new checked state.
 */
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { partId } from '@/helpers/partId'
import type { FilterControlProps } from './filterProps'
import styles from './Filters.module.css'

export function SingleCheckboxFilter(props: FilterControlProps) {
  const { filter, options, selectedValues, onChange, testId } = props
  const value = options[0]?.value ?? ''
  // Whatever value is selected ticks the box; it is not compared with the first option.
  return (
    <label htmlFor={filter.id} className={styles.checkboxRow} data-testid={`single-checkbox-${filter.id}`}>
      {filter.name}
      <Checkbox
        id={filter.id}
        value={value}
        checked={selectedValues.length > 0}
        data-testid={partId(testId, `filter-${filter.id}`)}
        onClick={(_event, { checked }) => onChange(value, checked)}
      />
    </label>
  )
}
