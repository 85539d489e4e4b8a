/*
 * Maps the paths of the account area to their pages. The account page is imported directly and is
 * there at once, while the others load when needed.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from '../../config'
import AccountPage from './AccountPage'

const LanguagePage = lazyScreen(() => import('./LanguagePage'))
const AccountPasswordChangeSuccess = lazyScreen(() => import('./AccountPasswordChangeSuccess'))
const AccountPasswordChangeFailure = lazyScreen(() => import('./AccountPasswordChangeFailure'))
/**
 * The failure page is handed over along with the form that can lead to it. It must be declared
 * above, since the array is built as soon as this line runs.
 */
const AccountPasswordChange = lazyScreen(
  () => import('./AccountPasswordChange'),
  [AccountPasswordChangeFailure],
)
const AccountDelete = lazyScreen(() => import('./AccountDelete'))

const routes = [
  { path: pagePaths.Language, element: <LanguagePage /> },
  { path: pagePaths.AccountPasswordChangeSuccess, element: <AccountPasswordChangeSuccess /> },
  { path: pagePaths.AccountPasswordChangeFailure, element: <AccountPasswordChangeFailure /> },
  { path: pagePaths.AccountPasswordChange, element: <AccountPasswordChange /> },
  { path: pagePaths.AccountDelete, element: <AccountDelete /> },
  { path: pagePaths.Account, element: <AccountPage /> },
]

export default function AccountRoutes() {
  return <RouteSwitch routes={routes} />
}
