import { keepValue, readKeptValue } from './keptValue'
import { isInternalPath } from './misc/urls'

interface SRTutorialState {
  /** When the tutorial was last shown; undefined if it never was. */
  lastDisplayed?: string
}

interface TutorialDescription {
  /** The path of the tutorial, and the page that follows it by default. */
  path: string
  homePath: string
  /** The time of the last change. Users who saw the tutorial before that see it again. */
  updatedOn: string
  storageKey: string
}

const PARAMETER = 'redirectTo='

/** A module's tutorial: whether to show it, and the paths that lead to it and back. */
export function createTutorial({ path, homePath, updatedOn, storageKey }: TutorialDescription) {
  /** Used when `localStorage` is full: otherwise users could never leave the tutorial. */
  let unstored: SRTutorialState = {}

  return {
    saveTutorial: (state: SRTutorialState) => {
      if (!keepValue(storageKey, state)) unstored = state
    },

    isDue: () => {
      const { lastDisplayed } = (readKeptValue(storageKey) as SRTutorialState | null) ?? unstored
      return !lastDisplayed || Date.parse(lastDisplayed) < Date.parse(updatedOn)
    },

    /**
     * The tutorial's path with the page that follows it as the last parameter. That is not encoded, and may have a
     * query of its own.
     */
    getPath: (returnPath: string) => `${path}?${PARAMETER}${returnPath}`,

    /** The page that follows the tutorial: everything after the parameter's name. */
    getReturnPath: (search: string) => {
      const start = search.indexOf(PARAMETER)
      const returnPath = start === -1 ? undefined : search.slice(start + PARAMETER.length)
      return isInternalPath(returnPath) ? returnPath : homePath
    },
  }
}

export type Tutorial = ReturnType<typeof createTutorial>
