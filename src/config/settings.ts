import type { BuildSetting } from './buildSettings'
import { AppDisplayName, DAY, HOUR } from './constants'

const setting = (name: BuildSetting) => import.meta.env[name] ?? ''

export const APP_NAME = setting('APP_NAME') || AppDisplayName.KESTRA
export const API_HOST = setting('API_HOST')
export const APP_HOST = setting('APP_HOST')
export const SUBSCRIPTION_KEY = setting('SUBSCRIPTION_KEY')
export const TOLV_SUBSCRIPTION_KEY = setting('TOLV_SUBSCRIPTION_KEY')
export const CLIENT_ID = setting('CLIENT_ID')
export const BUILD_NUMBER = setting('BUILD_NUMBER') || '20241030.1'
export const PORTAL_ENV_CODE = setting('PORTAL_ENV_CODE') || 'prod'
export const MOBILE_PACKAGE_NAME = setting('MOBILE_PACKAGE_NAME') || `com.quorvel.${APP_NAME.toLowerCase()}`
export const NOTIFICATION_APP_ID = setting('NOTIFICATION_APP_ID') || `${APP_NAME.toLowerCase()}-app`
export const PIANO_SITE_ID = setting('PIANO_SITE_ID')
export const PIANO_COLLECTION_DOMAIN = setting('PIANO_COLLECTION_DOMAIN')
export const INSIGHTS_KEY = setting('INSIGHTS_KEY')
export const GOOGLE_MAPS_API_KEY = setting('GOOGLE_MAPS_API_KEY')
export const CONSENT_SCRIPT_ID = setting('CONSENT_SCRIPT_ID')
/** Read directly instead of through `setting`, so that the bundler removes the mock responses from other builds. */
export const USE_MOCK_DATA = import.meta.env.USE_MOCK_DATA === 'true'
export const USE_GUEST_ACCESS = setting('USE_GUEST_ACCESS') === 'true'

export const SUPPORT_EMAIL = setting('SUPPORT_EMAIL')
export const SERVICE_DESK_NAME = setting('SERVICE_DESK_NAME')
export const SERVICE_DESK_PHONE = setting('SERVICE_DESK_PHONE')
export const SURVEY_HOST = setting('SURVEY_HOST')
export const ASSET_SCANNER_SITE_ID = setting('ASSET_SCANNER_SITE_ID')
export const ANDROID_STORE_URL = setting('ANDROID_STORE_URL')
export const IOS_STORE_URL = setting('IOS_STORE_URL')

export const API_BASE_URL = `${API_HOST}${APP_NAME === AppDisplayName.LUMORA ? '/api' : '/api/mobile'}`
export const TOLV_API_HOST = setting('TOLV_API_HOST') || `${API_HOST}/tolv-api`

export const DEFAULT_CACHE_LIFETIME = API_HOST.includes('.dev.') ? HOUR : DAY

/**
 * How long the actions of `createApiAction` cache responses, by path; "*" matches one path segment. None of today's
 * actions has such a path: the calls that have are endpoints of `apiClient`, which has a cache of its own.
 */
export const ENDPOINT_CACHE_DURATIONS = {
  '/v2/notification/inapplist': HOUR / 4,
  '/v3/servicerequest/locationsearch': 20 * DAY,
  '/v3/facilities/*/menu': 60 * HOUR,
}

export interface ThemeSetting {
  key: string
  value: string
  image?: unknown
}

export const ENV_DEFAULT_THEME = JSON.parse(setting('DEFAULT_THEME_JSON') || '[]') as ThemeSetting[]
