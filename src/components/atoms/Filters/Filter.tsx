/*
 * Picks the control for a filter's display type and frames it with title and text. It first
 * decides whether the filter is shown at all, then works out the selected values and applicable
 * options from the filter and the filtering state. Each control gets the same props and reports
 * through one `onChange`, which adds the filter's id and passes the change to the handler for days
 * or the one for other values. No selection is kept here.
 */
import type { ComponentType } from 'react'
import type { Label } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import { CalendarFilter } from './CalendarFilter'
import { CheckboxGroupFilter } from './CheckboxGroupFilter'
import { DropdownFilter } from './DropdownFilter'
import { ExpandedFilter } from './ExpandedFilter'
import type { FilterControlProps, SectionIndexProps } from './filterProps'
import { getApplicableOptions, getRangeValue, getSelectedValues, isShown } from './filterRules'
import { FilterWrapper } from './FilterWrapper'
import { MultipleSelectFilter } from './MultipleSelectFilter'
import { RangeFilter } from './RangeFilter'
import { SelectFilter } from './SelectFilter'
import { SingleCheckboxFilter } from './SingleCheckboxFilter'
import { TabFilter } from './TabFilter'
import { FilterDisplayType, type FilterDefinition, type FilteringState } from './types'

interface FilterProps extends SectionIndexProps {
  filter: FilterDefinition
  /**
   * Selected values by filter id, as in `{ kind: { one: true } }`.
   */
  filtering: FilteringState
  label: Label
  languageCode?: string | undefined
  /**
   * `isSelected` is left out by controls that replace one value with another, such as the
   * dropdown.
   */
  handleChange: (id: string, value: string, isSelected?: boolean) => void
  /** Called for calendar filters, which are not shown without it. */
  handleCalendarChange?: ((id: string, key: string) => void) | undefined
  className?: string | undefined
  'data-testid'?: string | undefined
}

/**
 * Typed as a full record, so a new display type does not compile until it has a control here.
 */
const CONTROLS: Record<FilterDisplayType, ComponentType<FilterControlProps>> = {
  CALENDAR: CalendarFilter,
  RANGE: RangeFilter,
  MULTIPLE_SELECT: MultipleSelectFilter,
  EXPANDED: ExpandedFilter,
  CHECKBOX_SINGLE: SingleCheckboxFilter,
  CHECKBOX_GROUP: CheckboxGroupFilter,
  DROPDOWN: DropdownFilter,
  TAB: TabFilter,
  CONDENSED: SelectFilter,
  NONE: SelectFilter,
}

export function Filter({
  filter,
  filtering,
  label,
  languageCode = 'en-US',
  handleChange,
  handleCalendarChange,
  className,
  sectionRefs,
  activeSectionIndex,
  'data-testid': testId,
}: FilterProps) {
  const { id, displayType = FilterDisplayType.NONE, name, text, withTitle, unit } = filter
  const isRange = displayType === FilterDisplayType.RANGE
  const isCalendar = displayType === FilterDisplayType.CALENDAR
  // A calendar also needs its handler and an entry in `filtering`. An empty entry is enough, while
  // a missing one hides the filter.
  if (!isShown(filter, filtering) || (isCalendar && !(handleCalendarChange && filtering[id]))) return null

  // The capital letter is needed for JSX to treat the variable as a component.
  const Control = CONTROLS[displayType]
  const selectedValues = getSelectedValues(filter, filtering)
  // Only a range has its value in the title: a selected 5 with the unit km reads 'Distance: 5 km'.
  // For other types `value` is false and unused.
  return (
    <FilterWrapper
      name={name}
      text={text}
      withTitle={withTitle}
      withLabelValue={isRange}
      value={isRange && `${getRangeValue(filter, selectedValues)} ${unit ?? ''}`}
      className={className}
      data-testid={partId(testId, 'filter-wrapper')}
    >
      <Control
        filter={filter}
        options={getApplicableOptions(filter, filtering)}
        selectedValues={selectedValues}
        label={label}
        languageCode={languageCode}
        onChange={(value, isSelected) =>
          isCalendar ? handleCalendarChange?.(id, value) : handleChange(id, value, isSelected)
        }
        sectionRefs={sectionRefs}
        activeSectionIndex={activeSectionIndex}
        testId={testId}
      />
    </FilterWrapper>
  )
}
