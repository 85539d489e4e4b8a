import { logError } from '@/telemetry/logError'
import type { FilteringState } from './types'

/** What the user chose last; a text that can't be read counts as no choice. */
export function readFiltering(key: string): FilteringState {
  try {
    const kept: unknown = JSON.parse(localStorage.getItem(key) ?? 'null')
    return kept && typeof kept === 'object' ? (kept as FilteringState) : {}
  } catch {
    return {}
  }
}

/** Without room on the device the choice lasts as long as the page. */
export function keepFiltering(key: string, filtering: FilteringState) {
  try {
    localStorage.setItem(key, JSON.stringify(filtering))
  } catch (error) {
    logError('The filters can’t be kept', error)
  }
}
