/** Without these a client can't reach its gateway. */
export const REQUIRED_SETTINGS = [
  'APP_HOST',
  'API_HOST',
  'SUBSCRIPTION_KEY',
  'TOLV_SUBSCRIPTION_KEY',
  'CLIENT_ID',
] as const

/** The environment variables that a build reads. Missing ones are empty strings. */
export const BUILD_SETTINGS = [
  ...REQUIRED_SETTINGS,
  'APP_NAME',
  'TOLV_API_HOST',
  'USE_MOCK_DATA',
  'NOTIFICATION_APP_ID',
  'BUILD_NUMBER',
  'PORTAL_ENV_CODE',
  'PIANO_SITE_ID',
  'PIANO_COLLECTION_DOMAIN',
  'INSIGHTS_KEY',
  'GOOGLE_MAPS_API_KEY',
  'CONSENT_SCRIPT_ID',
  'MOBILE_PACKAGE_NAME',
  'DEFAULT_THEME_JSON',
  'USE_GUEST_ACCESS',
  'SUPPORT_EMAIL',
  'SERVICE_DESK_NAME',
  'SERVICE_DESK_PHONE',
  'SURVEY_HOST',
  'ASSET_SCANNER_SITE_ID',
  'ANDROID_STORE_URL',
  'IOS_STORE_URL',
  'ANDROID_FINGERPRINTS',
  'APPLE_TEAM_ID',
] as const

export type BuildSetting = (typeof BUILD_SETTINGS)[number]
