const STORE = 'service_request_tutorial'

interface SRTutorialState {
  /** When the tutorial was last shown; absent before the first time. */
  lastDisplayed?: string
}

export const saveSRTutorial = (state: SRTutorialState) => localStorage.setItem(STORE, JSON.stringify(state))

/** A text that can't be read counts as never shown. */
export function getSRTutorial(): SRTutorialState {
  try {
    return (JSON.parse(localStorage.getItem(STORE) ?? '{}') as SRTutorialState | null) ?? {}
  } catch {
    return {}
  }
}
