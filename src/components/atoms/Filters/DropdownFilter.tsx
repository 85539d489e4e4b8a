/*
 * Adapts a filter to the dropdown: it passes on the first selected value and reports just the
 * value of the option picked.
 */
import { Dropdown } from '@/components/atoms/Dropdown/Dropdown'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import type { FilterControlProps } from './filterProps'

export function DropdownFilter({ filter, options, selectedValues, onChange, testId }: FilterControlProps) {
  // Names the dropdown when the filter has no name of its own.
  const label = useLabel()
  return (
    <Dropdown
      id={`dropdown-filter-${filter.id}`}
      labelText={filter.name ?? label('Filters')}
      options={options}
      value={selectedValues[0]}
      buttonLook={filter.look}
      data-testid={partId(testId, `filter-${filter.id}`)}
      onChange={({ value }) => onChange(value)}
    />
  )
}
