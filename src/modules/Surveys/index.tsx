import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { pagePaths } from './config'

const Success = lazyScreen(() => import('./components/Success/Success'))
const Survey = lazyScreen(() => import('./components/Survey/Survey'), [], [Success])
const SurveysList = lazyScreen(() => import('./components/SurveysList/SurveysList'), [SwitchSite])

/** The success page comes first, or "success" would be taken for the id of a survey. */
export const routes = [
  { path: pagePaths.Success, element: <Success /> },
  { path: pagePaths.Survey, element: <Survey /> },
  { path: pagePaths.Module, element: <SurveysList /> },
]

export default function SurveysRoutes() {
  return <RouteSwitch routes={routes} />
}
