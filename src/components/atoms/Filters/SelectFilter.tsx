/*
 * Renders a filter as a select box whose keys are positions in `options`, not the options' values.
 * The selection is translated into an index on the way in, and the picked key back into an
 * option's value on the way out.
 */
import { Button } from 'react-aria-components/Button'
import { Select, SelectValue } from 'react-aria-components/Select'
import { ChevronDown24Icon } from '@/assets/icons/legacy/ChevronDown24Icon'
import { OptionList } from '@/components/atoms/Select/OptionList'
import { partId } from '@/helpers/partId'
import type { FilterControlProps } from './filterProps'
import styles from './SelectFilter.module.css'

/** The default control, for filters without a `displayType` of their own. */
export function SelectFilter(props: FilterControlProps) {
  const { filter, options, selectedValues, label, onChange, testId } = props
  // Only the first selected value is looked up. With the options a, b and c, a selected `b` gives
  // 1. A value that is not among the options gives -1, and then the default option is shown.
  const selectedIndex = options.findIndex(({ value }) => value === selectedValues[0])
  const shownIndex = selectedIndex < 0 ? options.findIndex(option => option.default) : selectedIndex

  // Without a default option, `shownIndex` is still -1 and becomes null, so that the placeholder
  // appears.
  return (
    <Select
      id={filter.id}
      name={filter.id}
      aria-label={filter.name || label('Please select')}
      placeholder={label('Please select')}
      value={shownIndex < 0 ? null : shownIndex}
      onChange={key => {
        const option = options[Number(key)]
        if (option) onChange(option.value)
      }}
      className={styles.select}
      data-cy="custom-select"
      data-testid={partId(testId, `filter-${filter.id}`)}
    >
      <Button className={styles.button}>
        <SelectValue className={styles.value}>
          {({ defaultChildren }) => <span>{defaultChildren}</span>}
        </SelectValue>
        <ChevronDown24Icon aria-hidden width={20} height={20} className={styles.mark} />
      </Button>
      <OptionList
        options={options.map((option, id) => ({ id, option }))}
        renderOption={option => option.label}
      />
    </Select>
  )
}
