/*
 * Renders a filter's options through `OptionLine`. Pressing a selected option switches it off only
 * if the filter is `multiple`; otherwise the press selects it again.
 */
import { partId } from '@/helpers/partId'
import type { FilterControlProps } from './filterProps'
import { OptionLine } from './OptionLine'

export const TabFilter = ({ filter, options, selectedValues, onChange, testId }: FilterControlProps) => (
  <OptionLine
    options={options}
    isSelected={({ value }) => selectedValues.includes(value)}
    onPress={({ value }) => onChange(value, !(filter.multiple && selectedValues.includes(value)))}
    getTestId={value => partId(testId, `option-${filter.id}-${value}`)}
  />
)
