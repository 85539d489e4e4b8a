import { keepValue, readKeptValue } from './keptValue'
import { isInternalPath } from './misc/urls'

interface SRTutorialState {
  /** When the tutorial was last shown; absent before the first time. */
  lastDisplayed?: string
}

interface TutorialDescription {
  /** The tutorial's page, and where it leads when its address names no other page. */
  path: string
  homePath: string
  /** When its content last changed; who saw it before sees it again. */
  updatedOn: string
  storageKey: string
}

const PARAMETER = 'redirectTo='

/** A module's tutorial: whether the user knows it already, and the way there and back. */
export function createTutorial({ path, homePath, updatedOn, storageKey }: TutorialDescription) {
  /** What a full storage has no room for, or nobody would get past the tutorial. */
  let unstored: SRTutorialState = {}

  return {
    saveTutorial: (state: SRTutorialState) => {
      if (!keepValue(storageKey, state)) unstored = state
    },

    isDue: () => {
      const { lastDisplayed } = (readKeptValue(storageKey) as SRTutorialState | null) ?? unstored
      return !lastDisplayed || Date.parse(lastDisplayed) < Date.parse(updatedOn)
    },

    /** The tutorial's address; the page that it leads back to stands in it as it is, with its own query. */
    getPath: (returnPath: string) => `${path}?${PARAMETER}${returnPath}`,

    /** Where the tutorial's address leads back to: everything behind the parameter's name. */
    getReturnPath: (search: string) => {
      const start = search.indexOf(PARAMETER)
      const returnPath = start === -1 ? undefined : search.slice(start + PARAMETER.length)
      return isInternalPath(returnPath) ? returnPath : homePath
    },
  }
}

export type Tutorial = ReturnType<typeof createTutorial>
