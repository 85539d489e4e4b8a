import type { RefObject } from 'react'
import type { Label } from '@/helpers/hooks/useLabel'
import type { FilterDefinition, FilterOption } from './types'

/** The headings of a list's sections, by index. */
export type SectionRefs = RefObject<(HTMLElement | null)[]>

export interface SectionIndexProps {
  /** With these refs, an expanded filter scrolls to the sections of the list instead of filtering it. */
  sectionRefs?: SectionRefs | undefined
  activeSectionIndex?: number | undefined
}

export interface FilterControlProps extends SectionIndexProps {
  filter: FilterDefinition
  /** The options that are available under the current selection. */
  options: FilterOption[]
  selectedValues: string[]
  label: Label
  languageCode: string
  onChange: (value: string, isSelected?: boolean) => void
  testId: string | undefined
}
