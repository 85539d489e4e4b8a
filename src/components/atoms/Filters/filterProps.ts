import type { RefObject } from 'react'
import type { FilterDefinition, FilterOption } from '@/components/templates/ListPage/types'
import type { Label } from '@/helpers/hooks/useLabel'

/** The headings of a list's sections, by position. */
export type SectionRefs = RefObject<(HTMLElement | null)[]>

export interface SectionIndexProps {
  /** Turns an expanded filter into an index of the list's sections, which selects nothing. */
  sectionRefs?: SectionRefs | undefined
  activeSectionIndex?: number | undefined
}

/** What the control of every filter is given. */
export interface FilterControlProps extends SectionIndexProps {
  filter: FilterDefinition
  /** The options on offer under the current selection. */
  options: FilterOption[]
  selectedValues: string[]
  label: Label
  languageCode: string
  onChange: (value: string, isSelected?: boolean) => void
  testId: string | undefined
}
