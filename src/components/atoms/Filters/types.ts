import type { ReactNode } from 'react'
import type { ButtonLook } from '@/components/atoms/Button/Button'
import type { CalendarTileProps } from '@/components/molecules/Calendar/Calendar'

export const FilterDisplayType = {
  CALENDAR: 'CALENDAR',
  RANGE: 'RANGE',
  MULTIPLE_SELECT: 'MULTIPLE_SELECT',
  CONDENSED: 'CONDENSED',
  EXPANDED: 'EXPANDED',
  CHECKBOX_SINGLE: 'CHECKBOX_SINGLE',
  CHECKBOX_GROUP: 'CHECKBOX_GROUP',
  DROPDOWN: 'DROPDOWN',
  NONE: 'NONE',
  TAB: 'TAB',
} as const
export type FilterDisplayType = (typeof FilterDisplayType)[keyof typeof FilterDisplayType]

export const FilterPosition = {
  /** In the bar above the list. This is the default. */
  NOT_IN_MODAL: 'NOT_IN_MODAL',
  /** In the filters modal on a small screen, in the bar otherwise. */
  MODAL_ON_MOBILE: 'MODAL_ON_MOBILE',
  ALWAYS_IN_MODAL: 'ALWAYS_IN_MODAL',
  /** Not shown, but its selection applies. */
  INVISIBLE: 'INVISIBLE',
} as const
export type FilterPosition = (typeof FilterPosition)[keyof typeof FilterPosition]

export interface FilterableItem {
  id: string
}

export interface FilterOption {
  value: string
  label: string
  /** Selected at first, and never counted as an active filter. */
  default?: boolean
  /** The heading under which a checkbox group lists the option. */
  group?: string
}

/** By filter id, then by option value: whether the option is selected. */
export type FilteringState = Record<string, Record<string, boolean>>

interface RangeSettings {
  min?: number
  max?: number
  /** The value at which the filter counts as inactive. */
  defaultValue?: number
  unit?: string
  customMinLabel?: string
  customMaxLabel?: string
}

type CalendarSettings = Pick<CalendarTileProps, 'minDate' | 'maxDate' | 'tileClassName' | 'tileDisabled'>

interface MultipleSelectSettings {
  isMultipleSelect?: boolean
  columns?: number
  columnWidth?: string
  seeLessLabel?: string
  seeMoreLabel?: string
}

export interface FilterDefinition extends RangeSettings, CalendarSettings, MultipleSelectSettings {
  id: string
  name?: string
  displayType?: FilterDisplayType
  position?: FilterPosition
  /** An explanation below the filter's name. */
  text?: ReactNode
  options?: FilterOption[]
  getApplicableOptions?: (filtering: FilteringState, options: FilterOption[]) => FilterOption[]
  /**
   * Returns the ids of the items that pass the filter. It is called at every render, also with nothing selected. Pages
   * that leave it out filter their items themselves.
   */
  apply?: (selectedValues: string[]) => string[]
  /** Allows several selected options; otherwise a new one replaces the last. */
  multiple?: boolean
  preventUnselect?: boolean
  /** Never counted as an active filter. */
  excludeCount?: boolean
  withTitle?: boolean
  wrapperClassName?: string
  /** The look of a dropdown's button. */
  look?: ButtonLook
}

export interface ListPageFilter {
  filters: FilterDefinition[]
  initialFiltering?: FilteringState
  /**
   * Makes the selection controlled, for pages that keep it themselves and remove options that are no longer available.
   */
  filtering?: FilteringState
  /** Called with every committed selection. */
  handleFilteringChange?: (filtering: FilteringState) => void
}
