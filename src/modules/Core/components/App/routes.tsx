/*
 * Lists the pages with their paths and marks those that need access rights. Most screens are
 * loaded through `lazyScreen` when needed, and `AppRoutes` reads the table and applies the guard.
 * Order matters because the first match wins: "/:serviceRoot" fits any path of one segment,
 * "/services" included, so it has to stay below the specific ones. The last row redirects to
 * "/home", which "/:serviceRoot" then matches with "home" as its parameter, so the home page
 * passes the guard as well.
 */
import { Navigate } from 'react-router'
import { lazyScreen } from '@/helpers/lazyScreen'
import type { RouteRow } from '@/helpers/routing/RouteSwitch'
import { QrLandingPage } from '@/modules/ServiceRequest/frontDoor'
import { pagePaths, WORKPLACE_LOGIN } from '../../config'
import { Child } from '../Child/Child'
import { ServicesGate } from '../Child/ServicesGate'
import { LoginPage } from './firstScreens'

/**
 * The lazy screens are constants of the module because React tells components apart by identity.
 * Created inside `getRoutes`, they would be new components on every call, and the open page would
 * lose its state.
 */
const AppUpdatePage = lazyScreen(() => import('../AppUpdatePage/AppUpdatePage'))
const ExternalContentPage = lazyScreen(() => import('../ExternalContentPage/ExternalContentPage'))
const IdpLoginPage = lazyScreen(() => import('../IdpLoginPage/IdpLoginPage'))
/**
 * Declared before `ResetPassword`, whose definition lists it. The array is evaluated at once, so a
 * constant declared further down would throw when the module loads.
 */
const ResetPasswordSuccess = lazyScreen(() => import('../ResetPassword/ResetPasswordSuccess'))
const ResetPasswordFailure = lazyScreen(() => import('../ResetPassword/ResetPasswordFailure'))
const ResetPassword = lazyScreen(
  () => import('../ResetPassword/ResetPassword'),
  [],
  [ResetPasswordSuccess, ResetPasswordFailure],
)
/**
 * Has a route of its own besides being listed by `PasswordForgotten`, so it can be opened directly
 * by its path. The same holds for the other screens listed in this way.
 */
const ResetEmailSent = lazyScreen(() => import('../PasswordForgotten/ResetEmailSent'))
const PasswordForgotten = lazyScreen(
  () => import('../PasswordForgotten/PasswordForgotten'),
  [],
  [ResetEmailSent],
)
const AccountValidation = lazyScreen(() => import('../AccountValidation/AccountValidation'))
/**
 * Must stay above `TroubleLoggingInPage`, which refers to it.
 */
const TroubleLoggingInFormSuccessPage = lazyScreen(
  () => import('../TroubleLoggingInPage/TroubleLoggingInFormSuccessPage'),
)
const TroubleLoggingInPage = lazyScreen(
  () => import('../TroubleLoggingInPage/TroubleLoggingInPage'),
  [],
  [TroubleLoggingInFormSuccessPage],
)
const GenericFailurePage = lazyScreen(() => import('../GenericFailurePage/GenericFailurePage'))
/**
 * The one screen that receives `errors`, and so the reason why `getRoutes` is a function and not a
 * constant array.
 */
const GenericErrorPage = lazyScreen(() => import('../GenericErrorPage/GenericErrorPage'))
const LegalDocsPage = lazyScreen(() => import('../LegalDocsPage/LegalDocsPage'))
const PublicLegalDocPage = lazyScreen(() => import('../Legal/PublicLegalDocPage'))
/**
 * Its element is wrapped in `ServicesGate`, and the guard goes around both, so `PrivateRoute` is
 * the outer of the two.
 */
const ServicesMenuPage = lazyScreen(() => import('../ServicesMenuPage/ServicesMenuPage'))
const NotificationsList = lazyScreen(() => import('../NotificationsList/NotificationsList'))
const LogoutPage = lazyScreen(() => import('../LogoutPage/LogoutPage'))
/**
 * Its route has no guard, so it can also be shown to someone who is no longer signed in. The
 * logout page is the same in this.
 */
const DeletionFailure = lazyScreen(() => import('../Account/DeletionFailure'))
const OnboardingTunnel = lazyScreen(() => import('../Onboarding/OnboardingTunnel'))
/**
 * Unguarded, since people without an account register here. The component itself sends signed-in
 * users home.
 */
const AccountInformation = lazyScreen(() => import('../AccountInformation/AccountInformation'))
const SharePage = lazyScreen(() => import('../SharePage/SharePage'))
const ModuleRedirectPage = lazyScreen(() => import('../ModuleRedirectPage/ModuleRedirectPage'))
const WorkplaceLogin = lazyScreen(() => import('../WorkplaceLogin/WorkplaceLogin'))
const WelcomePage = lazyScreen(() => import('../WelcomePage/WelcomePage'))
/**
 * Both this route and that of the form are guarded, unlike the registration at `LetsGo`. It is
 * declared first because the form's definition lists it.
 */
const GuestRegistrationSuccess = lazyScreen(() => import('../GuestRegistration/GuestRegistrationSuccess'))
const GuestRegistrationForm = lazyScreen(
  () => import('../GuestRegistration/GuestRegistrationForm'),
  [],
  [GuestRegistrationSuccess],
)

/**
 * A row for `RouteSwitch` plus the guard flag. Leaving the flag out makes a page public, so a new
 * page that needs a signed-in user must set it explicitly.
 */
export interface AppRoute extends RouteRow {
  /** Only for signed-in users who meet the access rules in `decideAccess`. */
  isGuarded?: boolean
}

/** All pages of the client. The first path that matches is shown. */
export const getRoutes = (errors: string[]): AppRoute[] => [
  { path: pagePaths.AppUpdate, element: <AppUpdatePage /> },
  { path: pagePaths.ExternalContent, element: <ExternalContentPage /> },
  { path: pagePaths.Login, element: <LoginPage /> },
  { path: pagePaths.Idp, element: <IdpLoginPage /> },
  { path: pagePaths.ResetPasswordSuccess, element: <ResetPasswordSuccess /> },
  { path: pagePaths.ResetPasswordFailure, element: <ResetPasswordFailure /> },
  { path: pagePaths.ResetPassword, element: <ResetPassword /> },
  { path: pagePaths.ResetEmailSent, element: <ResetEmailSent /> },
  { path: pagePaths.PasswordForgotten, element: <PasswordForgotten /> },
  { path: pagePaths.Validation, element: <AccountValidation /> },
  { path: pagePaths.TroubleLoggingIn, element: <TroubleLoggingInPage /> },
  { path: pagePaths.TroubleLoggingInFormSuccessPage, element: <TroubleLoggingInFormSuccessPage /> },
  { path: pagePaths.GenericFailurePage, element: <GenericFailurePage /> },
  { path: pagePaths.GenericErrorPage, element: <GenericErrorPage errors={errors} /> },
  { path: '/access/legal', element: <LegalDocsPage /> },
  { path: pagePaths.PublicLegalDoc, element: <PublicLegalDocPage /> },
  {
    path: '/services',
    isGuarded: true,
    element: (
      <ServicesGate>
        <ServicesMenuPage />
      </ServicesGate>
    ),
  },
  { path: pagePaths.Notifications, isGuarded: true, element: <NotificationsList /> },
  { path: pagePaths.Logout, element: <LogoutPage /> },
  { path: pagePaths.AccountDeletionFailure, element: <DeletionFailure /> },
  { path: pagePaths.Onboarding, element: <OnboardingTunnel /> },
  { path: pagePaths.LetsGo, element: <AccountInformation /> },
  { path: pagePaths.Share, element: <SharePage /> },
  { path: pagePaths.ModuleRedirect, element: <ModuleRedirectPage /> },
  { path: '/service_request/qr/:siteId/:locationId', element: <QrLandingPage /> },
  { path: WORKPLACE_LOGIN, element: <WorkplaceLogin /> },
  { path: pagePaths.Welcome, isGuarded: true, element: <WelcomePage /> },
  { path: pagePaths.GuestRegistration, isGuarded: true, element: <GuestRegistrationForm /> },
  { path: pagePaths.GuestRegistrationSuccess, isGuarded: true, element: <GuestRegistrationSuccess /> },
  { path: '/:serviceRoot', isGuarded: true, element: <Child /> },
  { path: pagePaths.Home, element: <Navigate to="/home" replace /> },
]
