import { isInternalPath } from '@/helpers/misc/urls'
import { pagePaths } from '../config'
import { getSRTutorial } from './tutorialState'

/** When the tutorial's content last changed; who saw it before sees it again. */
const whatsNewLastUpdate = '2022-04-20T10:00:00Z'

export function isTutorialDue() {
  const { lastDisplayed } = getSRTutorial()
  return !lastDisplayed || Date.parse(lastDisplayed) < Date.parse(whatsNewLastUpdate)
}

const PARAMETER = 'redirectTo='

/** The tutorial's address; the page that it leads back to stands in it as it is, with its own query. */
export const getTutorialPath = (returnPath: string) => `${pagePaths.Tutorials}?${PARAMETER}${returnPath}`

/** Where the tutorial's address leads back to: everything behind the parameter's name. */
export function getTutorialReturnPath(search: string) {
  const start = search.indexOf(PARAMETER)
  const path = start === -1 ? undefined : search.slice(start + PARAMETER.length)
  return isInternalPath(path) ? path : pagePaths.Module
}
