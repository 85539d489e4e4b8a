import { type ComponentType, lazy, type ReactNode } from 'react'
import { Navigate } from 'react-router'
import { TooltipWrapper } from '@/components/atoms/Tooltip/TooltipWrapper'
import type { RouteRow } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from '../../config'
import { Child } from '../Child/Child'

/** A screen of its own file, loaded when it is first opened. */
function screen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  return lazy(load)
}

const AppUpdatePage = screen(() => import('../AppUpdatePage/AppUpdatePage'))
const ExternalContentPage = screen(() => import('../ExternalContentPage/ExternalContentPage'))
const LoginPage = screen(() => import('../LoginPage/LoginPage'))
const IdpLoginPage = screen(() => import('../IdpLoginPage/IdpLoginPage'))
const ResetPasswordSuccess = screen(() => import('../ResetPassword/ResetPasswordSuccess'))
const ResetPasswordFailure = screen(() => import('../ResetPassword/ResetPasswordFailure'))
const ResetPassword = screen(() => import('../ResetPassword/ResetPassword'))
const ResetEmailSent = screen(() => import('../PasswordForgotten/ResetEmailSent'))
const PasswordForgotten = screen(() => import('../PasswordForgotten/PasswordForgotten'))
const ValidationPage = screen(() => import('../ValidationPage/ValidationPage'))
const TroubleLoggingInPage = screen(() => import('../TroubleLoggingInPage/TroubleLoggingInPage'))
const TroubleLoggingInFormSuccessPage = screen(
  () => import('../TroubleLoggingInPage/TroubleLoggingInFormSuccessPage'),
)
const GenericFailurePage = screen(() => import('../GenericFailurePage/GenericFailurePage'))
const GenericErrorPage = screen(() => import('../GenericErrorPage/GenericErrorPage'))
const LegalDocsPage = screen(() => import('../LegalDocsPage/LegalDocsPage'))
const PublicLegalDocPage = screen(() => import('../Legal/PublicLegalDocPage'))
const ServicesMenuPage = screen(() => import('../ServicesMenuPage/ServicesMenuPage'))
const NotificationsList = screen(() => import('../NotificationsList/NotificationsList'))
const LogoutPage = screen(() => import('../LogoutPage/LogoutPage'))
const AccountDeletionFailure = screen(() => import('../Account/AccountDeletionFailure'))
const OnboardingTunnel = screen(() => import('../Onboarding/OnboardingTunnel'))
const AccountInformationPage = screen(() => import('../AccountInformation/AccountInformationPage'))
const SharePage = screen(() => import('../SharePage/SharePage'))
const ModuleRedirectPage = screen(() => import('../ModuleRedirectPage/ModuleRedirectPage'))
const QrLandingPage = screen(() => import('@/modules/ServiceRequest/components/QrLandingPage/QrLandingPage'))
const WorkplaceLogin = screen(() => import('../WorkplaceLogin/WorkplaceLogin'))
const WelcomePage = screen(() => import('../WelcomePage/WelcomePage'))
const GuestRegistrationForm = screen(() => import('../GuestRegistration/GuestRegistrationForm'))
const GuestRegistrationSuccess = screen(() => import('../GuestRegistration/GuestRegistrationSuccess'))

const withTooltips = (page: ReactNode) => (
  <>
    <TooltipWrapper />
    {page}
  </>
)

export interface AppRoute extends RouteRow {
  /** Lets only a complete, signed-in user in. */
  isGuarded?: boolean
}

/** Every page by its path; the first that matches shows. */
export const getRoutes = (errors: string[]): AppRoute[] => [
  { path: pagePaths.AppUpdate, element: <AppUpdatePage /> },
  { path: pagePaths.ExternalContent, element: <ExternalContentPage /> },
  { path: pagePaths.Login, element: withTooltips(<LoginPage />) },
  { path: pagePaths.Idp, element: <IdpLoginPage /> },
  { path: pagePaths.ResetPasswordSuccess, element: <ResetPasswordSuccess /> },
  { path: pagePaths.ResetPasswordFailure, element: <ResetPasswordFailure /> },
  { path: pagePaths.ResetPassword, element: <ResetPassword /> },
  { path: pagePaths.ResetEmailSent, element: <ResetEmailSent /> },
  { path: pagePaths.PasswordForgotten, element: <PasswordForgotten /> },
  { path: pagePaths.Validation, element: <ValidationPage /> },
  { path: pagePaths.TroubleLoggingIn, element: <TroubleLoggingInPage /> },
  { path: pagePaths.TroubleLoggingInFormSuccessPage, element: <TroubleLoggingInFormSuccessPage /> },
  { path: pagePaths.GenericFailurePage, element: <GenericFailurePage /> },
  { path: pagePaths.GenericErrorPage, element: <GenericErrorPage errors={errors} /> },
  { path: '/access/legal', element: <LegalDocsPage /> },
  { path: pagePaths.PublicLegalDoc, element: <PublicLegalDocPage /> },
  { path: '/services', element: <ServicesMenuPage /> },
  { path: pagePaths.Notifications, isGuarded: true, element: <NotificationsList /> },
  { path: pagePaths.Logout, element: <LogoutPage /> },
  { path: pagePaths.AccountDeletionFailure, element: <AccountDeletionFailure /> },
  { path: pagePaths.Onboarding, element: <OnboardingTunnel /> },
  { path: pagePaths.LetsGo, element: withTooltips(<AccountInformationPage />) },
  { path: pagePaths.Share, element: <SharePage /> },
  { path: pagePaths.ModuleRedirect, element: <ModuleRedirectPage /> },
  { path: '/service_request/qr/:siteId/:locationId', element: <QrLandingPage /> },
  { path: '/workplace/auth', element: <WorkplaceLogin /> },
  { path: pagePaths.Welcome, isGuarded: true, element: <WelcomePage /> },
  { path: pagePaths.GuestRegistration, isGuarded: true, element: <GuestRegistrationForm /> },
  { path: pagePaths.GuestRegistrationSuccess, isGuarded: true, element: <GuestRegistrationSuccess /> },
  { path: '/:serviceRoot', isGuarded: true, element: withTooltips(<Child />) },
  { path: pagePaths.Home, element: <Navigate to="/home" replace /> },
]
