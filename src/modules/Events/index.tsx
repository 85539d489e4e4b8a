/*
 * Maps the module's paths to its two screens, the list and an event's details.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'

/**
 * The dynamic imports keep the screens' code out of this module's chunk.
 */
const Details = lazyScreen(() => import('./components/Details/Details'))
const EventsList = lazyScreen(() => import('./components/EventsList/EventsList'))

export const routes = [
  { path: pagePaths.EventDetails, element: <Details /> },
  { path: pagePaths.Module, element: <EventsList /> },
]

export default function EventsRoutes() {
  return <RouteSwitch routes={routes} />
}
