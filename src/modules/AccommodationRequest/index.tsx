/*
 * Connects the paths of the module's pages with their screens. Each screen sits behind a dynamic
 * import, so its code can be loaded apart from the rest. The default export hands the table to
 * `RouteSwitch`.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'

const AccommodationRequest = lazyScreen(
  () => import('./components/AccommodationRequest/AccommodationRequest'),
)
const CreateForm = lazyScreen(() => import('./components/CreateForm/CreateForm'))
const CreateThankYou = lazyScreen(() => import('./components/CreateThankYou/CreateThankYou'))
const CreateError = lazyScreen(() => import('./components/CreateError/CreateError'))
/**
 * The thank-you and error screens are passed as values, so they must be declared above this line:
 * reading a `const` before its declaration throws.
 */
const CreateSummary = lazyScreen(
  () => import('./components/CreateSummary/CreateSummary'),
  [],
  [CreateThankYou, CreateError],
)
const Details = lazyScreen(() => import('./components/Details/Details'))
const UpdateUs = lazyScreen(() => import('./components/UpdateUs/UpdateUs'))

/**
 * The module's own path is the beginning of all the others, so it alone is marked `isExact`.
 */
export const routes = [
  { path: pagePaths.Module, isExact: true, element: <AccommodationRequest /> },
  { path: pagePaths.CreateForm, element: <CreateForm /> },
  { path: pagePaths.CreateSummary, element: <CreateSummary /> },
  { path: pagePaths.CreateThankYou, element: <CreateThankYou /> },
  { path: pagePaths.CreateError, element: <CreateError /> },
  { path: pagePaths.Details, element: <Details /> },
  { path: pagePaths.UpdateUs, element: <UpdateUs /> },
]

export default function AccommodationRequestRoutes() {
  return <RouteSwitch routes={routes} />
}
