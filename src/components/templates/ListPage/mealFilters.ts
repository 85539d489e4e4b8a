import { ALL_CATEGORIES, getSelectedValues } from './filterRules'
import type { FilteringState } from './types'

export const isInCategory = (category: string, chosen: string) =>
  chosen === ALL_CATEGORIES || category.toLowerCase() === chosen.toLowerCase()

/** The chosen option of a filter; one that is not offered counts as no choice, and so as the first. */
export const getOffered = (choice: FilteringState, id: string, offered: string[]) =>
  getSelectedValues({ id }, choice).find(value => offered.includes(value)) ?? offered[0] ?? ''
