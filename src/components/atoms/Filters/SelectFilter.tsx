import { Button } from 'react-aria-components/Button'
import { ListBox, ListBoxItem } from 'react-aria-components/ListBox'
import { Popover } from 'react-aria-components/Popover'
import { Select, SelectValue } from 'react-aria-components/Select'
import { ChevronDown24Icon } from '@/assets/icons/legacy/ChevronDown24Icon'
import { partId } from '@/helpers/partId'
import type { FilterControlProps } from './filterProps'
import styles from './SelectFilter.module.css'

/** A select list for filters without a look of their own. */
export function SelectFilter(props: FilterControlProps) {
  const { filter, options, selectedValues, label, onChange, testId } = props
  const selected =
    options.find(({ value }) => value === selectedValues[0]) ?? options.find(option => option.default)

  return (
    <Select
      id={filter.id}
      name={filter.id}
      aria-label={filter.name || label('Please select')}
      placeholder={label('Please select')}
      value={selected?.value ?? null}
      onChange={value => onChange(String(value))}
      className={styles.select}
      data-cy="custom-select"
      data-testid={partId(testId, `filter-${filter.id}`)}
    >
      <Button className={styles.button}>
        <SelectValue className={styles.value} />
        <ChevronDown24Icon aria-hidden />
      </Button>
      <Popover className={styles.popover}>
        <ListBox items={options} className={styles.list}>
          {option => (
            <ListBoxItem id={option.value} className={styles.option}>
              {option.label}
            </ListBoxItem>
          )}
        </ListBox>
      </Popover>
    </Select>
  )
}
