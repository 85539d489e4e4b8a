import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { pagePaths } from './config'

const Success = lazyScreen(() => import('./components/Success/Success'))
const Survey = lazyScreen(() => import('./components/Survey/Survey'), [], [Success])
const SurveysList = lazyScreen(() => import('./components/SurveysList/SurveysList'), [SwitchSite])

/** "success" is no survey's id, so its page comes first. */
export const routes = [
  { path: pagePaths.Success, element: <Success /> },
  { path: pagePaths.Survey, element: <Survey /> },
  { path: pagePaths.Module, element: <SurveysList /> },
]

export default function SurveysRoutes() {
  return <RouteSwitch routes={routes} />
}
