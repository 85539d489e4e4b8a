/*
 * Decides from filter definitions and the current selection what is shown, counted, reset and let
 * through. State comes in as a parameter, and a change is returned as a new object while the given
 * one stays as it was. A selection is first completed with its starting values, then changed by
 * each choice, and finally read to pick the items. The count and the reset cover just the filters
 * that are in the modal, which depends on the screen size.
 */
import {
  FilterDisplayType,
  FilterPosition,
  type FilterableItem,
  type FilterDefinition,
  type FilteringState,
  type FilterOption,
  type ListPageFilter,
} from './types'

type Selection = FilteringState[string]

export const isInModal = ({ position }: FilterDefinition, isSmallScreen: boolean) =>
  position === FilterPosition.ALWAYS_IN_MODAL ||
  (position === FilterPosition.MODAL_ON_MOBILE && isSmallScreen)

export const isInvisible = ({ position }: FilterDefinition) => position === FilterPosition.INVISIBLE

/**
 * A filter without a `position` is neither invisible nor in the modal, so it lands in the bar.
 */
export const isInBar = (filter: FilterDefinition, isSmallScreen: boolean) =>
  !isInvisible(filter) && !isInModal(filter, isSmallScreen)

/**
 * The filter's own function gets the whole selection, so the options of one filter can depend on
 * what is chosen in another.
 */
export function getApplicableOptions(filter: FilterDefinition, filtering: FilteringState): FilterOption[] {
  const { options = [], getApplicableOptions: narrow } = filter
  return narrow ? narrow(filtering, options) : options
}

/** Filters without any applicable options are not shown. */
export function isShown(filter: FilterDefinition, filtering: FilteringState) {
  // A range has no need of options, and a filter without a `displayType` is let through as well.
  const needsOptions = filter.displayType && filter.displayType !== FilterDisplayType.RANGE
  return !needsOptions || getApplicableOptions(filter, filtering).length > 0
}

/**
 * Switched-off options stay in the state as false and are left out here: `{ a: true, b: false }`
 * gives `['a']`. Keys that look like whole numbers come first, in ascending order, whatever the
 * order of selection.
 */
export function getSelectedValues({ id }: Pick<FilterDefinition, 'id'>, filtering: FilteringState) {
  const selection = filtering[id] ?? {}
  return Object.keys(selection).filter(value => selection[value])
}

function countActiveOptions(filter: FilterDefinition, filtering: FilteringState) {
  const selected = getSelectedValues(filter, filtering)
  // A range counts as one at most. With a default of 50, a selected '5' gives 1 and '50' gives 0.
  // With nothing selected, `Number(undefined)` is NaN, so the default stands in and the result is
  // 0.
  if (filter.displayType === FilterDisplayType.RANGE)
    return (Number(selected[0]) || filter.defaultValue) === filter.defaultValue ? 0 : 1
  if (filter.excludeCount) return 0
  // Starts from the applicable options instead of the selection, so a selected value that is no
  // longer on offer isn't counted.
  return getApplicableOptions(filter, filtering).filter(
    option => !option.default && selected.includes(option.value),
  ).length
}

/** The number on the filter button. */
export const countActiveFilters = (
  filters: FilterDefinition[],
  filtering: FilteringState,
  isSmallScreen: boolean,
) =>
  filters
    .filter(filter => isInModal(filter, isSmallScreen))
    .reduce((count, filter) => count + countActiveOptions(filter, filtering), 0)

/** The selection that the filters in the modal return to on reset. The other filters are not reset. */
export function getResetSelection(filters: FilterDefinition[], isSmallScreen: boolean): FilteringState {
  // Filters with neither a default value nor options get no entry in the result.
  const entries = filters
    .filter(filter => isInModal(filter, isSmallScreen))
    .filter(({ defaultValue, options }) => defaultValue !== undefined || options)
    .map(({ id, defaultValue, options = [], preventUnselect }) => {
      // A default of 50 becomes `{ 50: true }`, the same shape as a chosen option. Comparing with
      // undefined lets a default of 0 through.
      if (defaultValue !== undefined) return [id, { [defaultValue]: true }]
      const option = options.find(option => option.default) ?? (preventUnselect ? options[0] : undefined)
      return [id, option ? { [option.value]: true } : {}]
    })
  return Object.fromEntries(entries)
}

/**
 * A selection that holds only false entries is not empty, so `completeSelection` leaves it alone.
 */
const isEmpty = (selection: Selection | undefined) => !selection || Object.keys(selection).length === 0

/**
 * Takes all default options, where a reset takes the first. A range's `defaultValue` is not added;
 * `getRangeValue` falls back to it when reading.
 */
const getDefaults = ({ options = [] }: FilterDefinition): Selection =>
  Object.fromEntries(options.filter(option => option.default).map(({ value }) => [value, true]))

/**
 * Adds the initial selection of every filter that has none yet. If nothing is missing, it returns the same object, so
 * that callers may create new filter objects at every render.
 */
export function completeSelection(filter: ListPageFilter | undefined, current: FilteringState) {
  const { filters = [], initialFiltering = {} } = filter ?? {}
  const defaults = Object.fromEntries(filters.map(definition => [definition.id, getDefaults(definition)]))
  // `initialFiltering` replaces a filter's defaults as a whole, without merging. An empty
  // selection is refilled only if there is something to fill it with; otherwise it would count as
  // missing at every call, and the result would never be the same object again.
  const additions = Object.entries({ ...defaults, ...initialFiltering }).filter(
    ([id, start]) => !current[id] || (isEmpty(current[id]) && !isEmpty(start)),
  )
  return additions.length > 0 ? { ...current, ...Object.fromEntries(additions) } : current
}

/** Selecting another meal moment resets the category. */
export const MOMENT_FILTER = 'filter_moment'
export const CATEGORY_FILTER = 'filter_category'
export const ALL_CATEGORIES = 'all'

export function selectOption(
  filters: FilterDefinition[],
  filter: FilterDefinition,
  filtering: FilteringState,
  value: string,
  isSelected: boolean,
): FilteringState {
  // From `{ a: true }`, choosing `b` gives `{ b: true }`, or `{ a: true, b: true }` if the filter
  // is `multiple`. Where nothing is selected yet, `kept` may be undefined, which spreads to
  // nothing.
  const kept = filter.multiple ? filtering[filter.id] : {}
  const resetsCategory = filter.id === MOMENT_FILTER && filters.some(({ id }) => id === CATEGORY_FILTER)
  // The category comes last so that it overrides the entry copied from `filtering`.
  return {
    ...filtering,
    [filter.id]: { ...kept, [value]: isSelected },
    ...(resetsCategory && { [CATEGORY_FILTER]: { [ALL_CATEGORIES]: true } }),
  }
}

/** The items that pass all filters, in their original order. */
export function getPassingItems<Item extends FilterableItem>(
  items: Item[],
  filters: FilterDefinition[],
  filtering: FilteringState,
) {
  // A filter without `apply` yields undefined and restricts nothing, whereas an empty list of ids
  // stays and lets no item through.
  const passingIds = filters
    .map(filter => filter.apply?.(getSelectedValues(filter, filtering)))
    .filter(ids => ids !== undefined)
    .map(ids => new Set(ids))
  // If no filter restricts the items, the given array itself is returned, not a copy.
  return passingIds.length > 0 ? items.filter(({ id }) => passingIds.every(ids => ids.has(id))) : items
}

/**
 * Reads the first selected value only. Without one, the result is the default, which may be
 * undefined.
 */
export const getRangeValue = ({ defaultValue }: FilterDefinition, [selected]: string[]) =>
  selected === undefined ? defaultValue : Number(selected)
