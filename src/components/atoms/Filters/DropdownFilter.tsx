import { Dropdown } from '@/components/atoms/Dropdown/Dropdown'
import { partId } from '@/helpers/partId'
import type { FilterControlProps } from './filterProps'

export const DropdownFilter = ({ filter, options, selectedValues, onChange, testId }: FilterControlProps) => (
  <Dropdown
    id={`dropdown-filter-${filter.id}`}
    labelText={filter.name}
    options={options}
    value={selectedValues[0]}
    buttonLook={filter.look}
    data-testid={partId(testId, `filter-${filter.id}`)}
    onChange={({ value }) => onChange(value)}
  />
)
