/*
 * Maps a filter's settings onto a card select and passes each change on with its selected state,
 * so cards can be switched off as well as on.
 */
import { MultiCardSelect } from '@/components/atoms/MultiCardSelect/MultiCardSelect'
import { partId } from '@/helpers/partId'
import type { FilterControlProps } from './filterProps'

export function MultipleSelectFilter({ filter, selectedValues, onChange, testId }: FilterControlProps) {
  // `options` may be absent from a filter, and the empty array gives the card select a list in any
  // case.
  const { id, name, options = [], isMultipleSelect, columns, columnWidth, preventUnselect } = filter
  return (
    <MultiCardSelect
      isMultiple={isMultipleSelect}
      columns={columns}
      columnWidth={columnWidth}
      options={options}
      name={name}
      values={selectedValues}
      labelSeeMore={filter.seeMoreLabel}
      labelSeeLess={filter.seeLessLabel}
      preventUnselect={preventUnselect}
      data-testid={partId(testId, `filter-${id}`)}
      onChange={({ value, isSelected }) => onChange(value, isSelected)}
    />
  )
}
