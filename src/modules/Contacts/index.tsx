/*
 * Maps the paths of the module to its screens, each of which is loaded through a dynamic import of
 * its own.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'

const FormSubmissionSuccess = lazyScreen(
  () => import('./components/FormSubmissionSuccess/FormSubmissionSuccess'),
)
const FormSubmissionFailure = lazyScreen(
  () => import('./components/FormSubmissionFailure/FormSubmissionFailure'),
)
/**
 * The two result screens have to be declared above this one, because the list that names them is
 * evaluated at once.
 */
const ContactForm = lazyScreen(
  () => import('./components/ContactForm/ContactForm'),
  [],
  [FormSubmissionSuccess, FormSubmissionFailure],
)
const ContactList = lazyScreen(() => import('./components/ContactList/ContactList'))

/**
 * The module's path is a prefix of the other three and stands last, behind the more specific ones.
 */
export const routes = [
  { path: pagePaths.FormSubmissionSuccess, element: <FormSubmissionSuccess /> },
  { path: pagePaths.FormSubmissionFailure, element: <FormSubmissionFailure /> },
  { path: pagePaths.ContactForm, element: <ContactForm /> },
  { path: pagePaths.Module, element: <ContactList /> },
]

export default function ContactsRoutes() {
  return <RouteSwitch routes={routes} />
}
