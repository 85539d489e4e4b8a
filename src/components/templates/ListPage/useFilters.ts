/*
 * Sorts a list's filters into an invisible group, a modal group and a bar group, and sends each
 * change either straight to the caller or into a local draft. The draft is laid over the committed
 * selection, and that merged object decides which filters appear and what a confirmation commits.
 * A commit empties the draft and hands on a whole selection; a dismissal only empties the draft.
 */
import { useState } from 'react'
import {
  getResetSelection,
  isInModal,
  isInvisible,
  isShown,
  selectOption,
} from '@/components/atoms/Filters/filterRules'
import type { FilterDefinition, FilteringState } from '@/components/atoms/Filters/types'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { isSmallScreen } from '@/helpers/isSmallScreen'
import { useSmallScreen } from './useSmallScreen'

interface FiltersInput {
  filters: FilterDefinition[]
  /** The committed selection. */
  filtering: FilteringState
  /** Commits a whole selection. */
  handleChange: (filtering: FilteringState) => void
  facilityId?: string
}

/** Changes in the bar apply at once, those in the modal when they are confirmed. */
export function useFilters({ filters, filtering, handleChange, facilityId }: FiltersInput) {
  const isSmall = useSmallScreen()
  const { logUserSteps } = useUserStepsInsightsLogging()
  /** Changes in the modal that are not confirmed yet. */
  const [selectedFilters, setSelectedFilters] = useState<FilteringState>({})
  // A drafted filter replaces the committed one of the same id as a whole: `{ a: { x: true } }`
  // under a draft of `{ a: { y: true } }` gives `{ a: { y: true } }`.
  const shownFiltering = { ...filtering, ...selectedFilters }

  const shownFilters = filters.filter(filter => isShown(filter, shownFiltering))
  const [invisibleFilters, drawnFilters] = partition(shownFilters, isInvisible)
  const [modalFilters, visibleFilters] = partition(drawnFilters, filter => isInModal(filter, isSmall))

  const commit = (selection: FilteringState) => {
    setSelectedFilters({})
    handleChange(selection)
  }
  // The screen is measured again at the moment of the change, so the choice doesn't depend on the
  // last render.
  const select = (filter: FilterDefinition, selection: FilteringState) =>
    isInModal(filter, isSmallScreen()) ? setSelectedFilters(selection) : commit(selection)

  return {
    selectedFilters,
    visibleFilters,
    invisibleFilters,
    modalFilters,
    handleFilterChange: (id: string, value: string, isSelected = true) => {
      const filter = filters.find(candidate => candidate.id === id)
      // An unknown id is ignored, and with `preventUnselect` so is any attempt to clear a value.
      if (!filter || (filter.preventUnselect && !isSelected)) return
      select(filter, selectOption(filters, filter, shownFiltering, value, isSelected))
    },
    handleCalendarChange: (id: string, key: string) => {
      const filter = filters.find(candidate => candidate.id === id)
      if (filter) select(filter, { ...filtering, [id]: { [key]: true } })
    },
    onCommitFilter: () => {
      commit(shownFiltering)
      logUserSteps({ event: UserSteps.FiltersApplied, facilityId })
    },
    resetModalFilters: () => commit(getResetSelection(filters, isSmallScreen())),
    onDismissModal: () => setSelectedFilters({}),
  }
}

function partition<Item>(items: Item[], test: (item: Item) => boolean) {
  return [items.filter(test), items.filter(item => !test(item))] as const
}
