/*
 * Connects the module's paths with its screens, each loaded by its own dynamic import. The default
 * export hands the table of routes to the switch, which renders inside whatever mounts this
 * module.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'

const AuditInviteList = lazyScreen(() => import('./routes/AuditInviteList/AuditInviteList'))
const AuditResponseForm = lazyScreen(() => import('./routes/AuditResponseForm/AuditResponseForm'))
/**
 * The last argument refers to another screen and is evaluated as soon as this module loads, so
 * `AuditResponseForm` has to be declared above.
 */
const AuditCreationForm = lazyScreen(
  () => import('./routes/AuditCreationForm/AuditCreationForm'),
  [],
  [AuditResponseForm],
)
/**
 * Refers to `AuditInviteList` in the same way, which therefore also comes first.
 */
const AuditEditLocationForm = lazyScreen(
  () => import('./routes/AuditEditLocationForm/AuditEditLocationForm'),
  [],
  [AuditInviteList],
)

/** The creation form comes first, or "create" would be taken for the id of an audit. */
export const routes = [
  { path: pagePaths.Module, isExact: true, element: <AuditInviteList /> },
  { path: pagePaths.AuditCreationForm, isExact: true, element: <AuditCreationForm /> },
  { path: pagePaths.AuditResponseForm, isExact: true, element: <AuditResponseForm /> },
  { path: pagePaths.AuditEditLocationForm, isExact: true, element: <AuditEditLocationForm /> },
]

const AuditsRoutes = () => <RouteSwitch routes={routes} />
export default AuditsRoutes
