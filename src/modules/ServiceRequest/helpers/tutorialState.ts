import { logError } from '@/telemetry/logError'

const STORE = 'service_request_tutorial'

interface SRTutorialState {
  /** When the tutorial was last shown; absent before the first time. */
  lastDisplayed?: string
}

/** What a full storage has no room for, or nobody would get past the tutorial. */
let unstored: SRTutorialState = {}

export function saveSRTutorial(state: SRTutorialState) {
  try {
    localStorage.setItem(STORE, JSON.stringify(state))
  } catch (error) {
    logError('The tutorial can’t be marked as seen', error)
    unstored = state
  }
}

/** A text that can't be read counts as never shown. */
export function getSRTutorial(): SRTutorialState {
  try {
    return (JSON.parse(localStorage.getItem(STORE) ?? 'null') as SRTutorialState | null) ?? unstored
  } catch {
    return unstored
  }
}
