/*
 * Holds the Core module's fixed values: its page paths, the legal document types and the settings
 * that differ by brand. The paths and types are plain constants, while the brand's settings come
 * from functions that look them up at each call.
 */
import { getAppSpecificData } from '@/helpers/misc/brand'
import { toTable } from '@/helpers/toTable'

export const moduleId = 'Core'
/**
 * This and `sharedCacheVersion` are equal but independent; changing one leaves the other as it is.
 */
export const coreCacheVersion = '0.4'
export const sharedCacheVersion = '0.4'

/**
 * Parts with a colon are route parameters and have to be filled in before navigating. Some fixed
 * paths also fit such a pattern: "/access/password_reset/success" matches `ResetPassword` with
 * "success" as the id. React Router ranks fixed segments above parameters, so the fixed page wins
 * whatever the order.
 */
export const pagePaths = {
  Home: '/',
  Share: '/share/:siteCode',
  Account: '/account',
  Language: '/account/language',
  AccountPasswordChange: '/account/password_change',
  AccountPasswordChangeSuccess: '/account/password_change/success',
  AccountPasswordChangeFailure: '/account/password_change/failure',
  AccountDelete: '/account/delete',
  AccountDeletionFailure: '/account/deletion/failure',
  LetsGo: '/account/information',
  GenericFailurePage: '/failed',
  GenericErrorPage: '/error',
  LegalDoc: '/legal/:document_type/:version',
  PublicLegalDoc: '/public_legal/:document_type',
  Login: '/access/login',
  Idp: '/access/idp',
  PasswordForgotten: '/access/password_forgotten',
  ResetEmailSent: '/access/password_forgotten/email_sent',
  ResetPassword: '/access/password_reset/:id',
  ResetPasswordSuccess: '/access/password_reset/success',
  ResetPasswordFailure: '/access/password_reset/failure',
  Validation: '/access/validation',
  TroubleLoggingIn: '/access/trouble_logging_in',
  TroubleLoggingInFormSuccessPage: '/access/trouble_logging_in_success',
  Logout: '/logout',
  Notifications: '/notifications',
  Sites: '/sites',
  Onboarding: '/onboarding',
  GuestRegistration: '/guest/register',
  GuestRegistrationSuccess: '/guest/registration-success',
  Welcome: '/welcome',
  AppUpdate: '/app_update',
  ExternalContent: '/externalContent',
  ModuleRedirect: '/module_redirect/:geoCode/:siteIdentifier/:module',
  PersonalInterests: '/account/personal_interests',
  FoodPref: '/account/food_preferences',
  ResetPasswordEmailLink: '/password/reset/:id',
  Registration: '/registration',
  SiteDetails: 'site/:id/details',
  OnboardingLocation: '/onboarding/location',
  OnboardingInformation: '/onboarding/information',
} as const

/** Workplace portals send their signed-in users to this page. */
export const WORKPLACE_LOGIN = '/workplace/auth'

/** First path segments of the pages that need no site, or no contract. */
export const pagePathsAvailableWithoutSiteContext: string[] = [pagePaths.Sites, pagePaths.Account]
/**
 * Shorter than the list above: the sites page can be opened without a site, but isn't listed as
 * open without a contract.
 */
export const pagePathsAvailableWithoutContract: string[] = [pagePaths.Account]

/**
 * Four of these values are also the keys of `legalDocTypeNamesToCodeMap`, so a changed value has
 * to be changed there as well.
 */
export const legalDocType = {
  TERMS_OF_USE: 'terms_of_use',
  PRIVACY_POLICY: 'privacy_policy',
  TERMS_OF_SALES: 'terms_of_sales',
  IMPRINT: 'imprint',
  GEOLOCATION: 'geolocation',
} as const
export type LegalDocType = (typeof legalDocType)[keyof typeof legalDocType]

/** The type codes of the legal documents service. */
export const legalDocTypeNamesToCodeMap = toTable({
  terms_of_use: 224960000,
  privacy_policy: 224960001,
  terms_of_sales: 224960002,
  imprint: 224960003,
} as const)

/**
 * Both entries list the same three switches, on by default and off for the brand with its own
 * entry. A new switch belongs in both.
 */
export const getCoreConfigs = () =>
  getAppSpecificData({
    default: { isResponsePaginated: true, showNotificationsSeeMore: true, showMarkAllRead: true },
    lumora: { isResponsePaginated: false, showNotificationsSeeMore: false, showMarkAllRead: false },
  })

/**
 * The whole path is given for each entry, because the two differ in the last segment as well as in
 * the version.
 */
export const getApiEndpoints = () =>
  getAppSpecificData({
    default: { getGeographies: '/v1/geolocation' },
    lumora: { getGeographies: '/v2/geolocations' },
  })

/** The paths that a guest may not open. */
export const getGuestRestrictedRoutes = () =>
  getAppSpecificData<string[]>({ default: [], kestra: ['/stamps'] })
