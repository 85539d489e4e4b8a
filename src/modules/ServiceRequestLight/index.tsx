/*
 * Maps the module's paths to its screens and sends the user to the tutorial first when it is due.
 */
import { useEffect } from 'react'
import { history } from '@/helpers/history'
import { lazyScreen } from '@/helpers/lazyScreen'
import { matchRoute } from '@/helpers/routing/matchRoute'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { pagePaths } from './config'
import { tutorial } from './helpers/tutorial'

/**
 * Declared outside the components, so that each screen keeps its identity. Created during a
 * render, it would be a new component type each time and React would mount it again.
 */
const Tutorials = lazyScreen(() => import('./components/Tutorials/Tutorials'))
const List = lazyScreen(() => import('./components/List/List'))
const Create = lazyScreen(() => import('./components/Create/Create'), [SwitchSite])
const Summary = lazyScreen(() => import('./components/Summary/Summary'))
const Details = lazyScreen(() => import('./components/Details/Details'))

/**
 * The list's path is the beginning of the others, so without an exact match it could answer for
 * them as well.
 */
export const routes = [
  { path: pagePaths.Tutorials, isExact: true, element: <Tutorials /> },
  { path: pagePaths.Module, isExact: true, element: <List /> },
  { path: pagePaths.Create, isExact: true, element: <Create /> },
  { path: pagePaths.Summary, isExact: true, element: <Summary /> },
  { path: pagePaths.Details, isExact: true, element: <Details /> },
]

const pagesWithOwnTutorial = [pagePaths.Module, pagePaths.Tutorials]

/** Shows the tutorial before all pages except the list, which does it itself. */
function useTutorialFirst() {
  // Runs once when the module is mounted; moving between its pages doesn't repeat the check.
  useEffect(() => {
    const { pathname } = history.location
    const hasOwn = pagesWithOwnTutorial.some(path => matchRoute({ path, isExact: true }, pathname))
    if (!hasOwn && tutorial.isDue()) history.push(tutorial.getPath(pagePaths.Module))
  }, [])
}

export default function ServiceRequestLightRoutes() {
  useTutorialFirst()
  return <RouteSwitch routes={routes} />
}
