/*
 * Defines the module's routes and decides which kind of feedback form a site gets. The result
 * pages have paths of their own, while the module's path leads to `NewFeedback`, which chooses
 * between the sentence form, the surveys and the simple form. The screens are loaded lazily.
 */
import { useSetupOption, useSetupOptions } from '@/helpers/hooks/useSetupOptions'
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { SERVICE } from '@/modules/config/services'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { getFeedbackModuleConfig } from './api/getFeedbackModuleConfig'
import { pagePaths } from './config'

const CreateSuccess = lazyScreen(() => import('./components/CreateSuccess/CreateSuccess'))
const CreateFailure = lazyScreen(() => import('./components/CreateFailure/CreateFailure'))
const CreateFlow = lazyScreen(
  () => import('./components/CreateFlow/CreateFlow'),
  [],
  [CreateSuccess, CreateFailure],
)
/**
 * `SwitchSite` is listed because the survey page renders it.
 */
const AlwaysOnSurveys = lazyScreen(() => import('./components/InMoment/AlwaysOnSurveys'), [SwitchSite])
const Create = lazyScreen(
  () => import('./components/Create/Create'),
  [SwitchSite],
  [CreateSuccess, CreateFailure],
)

/**
 * A missing option becomes an empty string, so the survey page always receives strings.
 */
const useFeedbackOption = (name: string) => useSetupOption(name, SERVICE.FEEDBACK).value ?? ''

/** One brand uses the sentence form; sites of others have an outside vendor's surveys or the simple form. */
function NewFeedback() {
  // The options are read before the first return, as hooks must run on every render. An active
  // sentence form wins over surveys, and the first survey's `isActive` decides for the whole list;
  // an empty list leads to the simple form.
  const surveys = useSetupOptions('InmomentSurvey', SERVICE.FEEDBACK)
  const surveyReceiverEmail = useFeedbackOption('InmomentSurveyReceiverEmail')
  const campaignId = useFeedbackOption('InmomentCampaignId')
  const { isActive, steps } = getFeedbackModuleConfig().dynamicFlow
  if (isActive) return <CreateFlow steps={steps} />
  if (!surveys[0]?.isActive) return <Create />
  return (
    <AlwaysOnSurveys surveys={surveys} surveyReceiverEmail={surveyReceiverEmail} campaignId={campaignId} />
  )
}

/**
 * The module's path is the beginning of the other two, and it comes last.
 */
export const routes = [
  { path: pagePaths.Success, element: <CreateSuccess /> },
  { path: pagePaths.Failure, element: <CreateFailure /> },
  { path: pagePaths.Module, element: <NewFeedback /> },
]

export default function FeedbackRoutes() {
  return <RouteSwitch routes={routes} />
}
