/*
 * Puts the module's screens behind their paths and loads each one's code through a dynamic import.
 * The default component starts fetching the locations, then hands the shared route table plus the
 * home page to RouteSwitch. Home is added inside the component because its props come from a hook,
 * which the constant table can't call.
 */
import { useEffect } from 'react'
import { useKeptList } from '@/components/templates/ListPage/useKeptList'
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { isLumora } from '@/modules/Core/helpers/brands'
import { useSite } from '@/modules/Core/hooks/useSite'
import { usePrefetchLocations } from './api/serviceRequestTolvApi'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { pagePaths } from './config'

const CreateTunnel = lazyScreen(() => import('./components/CreateTunnel/CreateTunnel'), [SwitchSite])
const QrCreateTunnel = lazyScreen(() => import('./components/QrCreateTunnel/QrCreateTunnel'))
const RequestDetails = lazyScreen(() => import('./components/RequestDetails/RequestDetails'))
const Comment = lazyScreen(() => import('./components/Comment/Comment'))
const FeedbackSuccess = lazyScreen(() => import('./components/Feedback/FeedbackSuccess'))
const ComplainSuccess = lazyScreen(() => import('./components/Feedback/ComplainSuccess'))
/**
 * The two success screens have to be declared above this one: its definition reads both constants
 * at once, and a `const` can't be read before its declaration.
 */
const Feedback = lazyScreen(
  () => import('./components/Feedback/Feedback'),
  [],
  [FeedbackSuccess, ComplainSuccess],
)
const Tutorials = lazyScreen(() => import('./components/Tutorials/Tutorials'))
const Home = lazyScreen(() => import('./components/Home/Home'))

/** The creation comes first, or its step "create/details" would count as the page of a request. */
export const routes = [
  { path: pagePaths.Create, element: <CreateTunnel /> },
  { path: pagePaths.QrCreate, element: <QrCreateTunnel /> },
  { path: pagePaths.Details, element: <RequestDetails /> },
  { path: pagePaths.Comment, element: <Comment /> },
  { path: pagePaths.Feedback, element: <Feedback /> },
  { path: pagePaths.FeedbackSuccess, element: <FeedbackSuccess /> },
  { path: pagePaths.ComplainSuccess, element: <ComplainSuccess /> },
  { path: pagePaths.Tutorials, element: <Tutorials /> },
]

/** Prefetches the locations, which the first step of a new request needs. */
function useLocationPrefetch() {
  const siteId = useSite()?.id
  const prefetchLocations = usePrefetchLocations()
  useEffect(() => {
    // Does nothing until the site is known, and nothing for the one brand excluded here. A change
    // of site runs it again with the new id. The result isn't awaited, so no screen waits for it.
    if (siteId && !isLumora()) void prefetchLocations({ siteId })
  }, [siteId, prefetchLocations])
}

export default function ServiceRequest() {
  useLocationPrefetch()
  // The hook is called above the switch, so state it holds here doesn't end when another route
  // replaces Home.
  const home = <Home {...useKeptList()} />
  return <RouteSwitch routes={[...routes, { path: pagePaths.Module, element: home }]} />
}
