/*
 * Connects a filter to the `Range` control. The value is read from the selection through
 * `getRangeValue`, and a change is reported as a string, because selections are keyed by strings.
 */
import { partId } from '@/helpers/partId'
import type { FilterControlProps } from './filterProps'
import { getRangeValue } from './filterRules'
import { Range } from './Range'

export const RangeFilter = ({ filter, selectedValues, onChange, testId }: FilterControlProps) => (
  <Range
    value={getRangeValue(filter, selectedValues)}
    min={filter.min}
    max={filter.max}
    customMinLabel={filter.customMinLabel}
    customMaxLabel={filter.customMaxLabel}
    showLabel={false}
    ariaLabel={filter.name}
    data-testid={partId(testId, `filter-${filter.id}`)}
    onChange={value => onChange(String(value))}
  />
)
