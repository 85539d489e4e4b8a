import { lazy } from 'react'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from '../../config'
import AccountPage from './AccountPage'

const LanguagePage = lazy(() => import('./LanguagePage'))
const AccountPasswordChange = lazy(() => import('./AccountPasswordChange'))
const AccountPasswordChangeSuccess = lazy(() => import('./AccountPasswordChangeSuccess'))
const AccountPasswordChangeFailure = lazy(() => import('./AccountPasswordChangeFailure'))
const AccountDelete = lazy(() => import('./AccountDelete'))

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
