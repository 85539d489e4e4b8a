/**
 * Holds the fixed values that the rest of the app shares: storage keys, durations, codes, formats,
 * layout widths and image paths. Most groups are `as const` objects, which keep each value's
 * literal type, and several have a type derived from them, so a new entry extends the type by
 * itself. Durations build on `SECOND` and are in milliseconds. Values can differ from their keys,
 * as with `ACCESS_TOKEN_VALID_UNTIL` and "accessTokenValidTill"; changing a storage value means
 * that browsers no longer find what they stored under the old one.
 */
export const LOCAL_STORAGE_KEYS = {
  ACCESS_TOKEN: 'accessToken',
  ACCESS_TOKEN_VALID_UNTIL: 'accessTokenValidTill',
  REFRESH_TOKEN: 'refreshToken',
  CURRENT_REGION_CODE: 'currentRegionCode',
  CURRENT_GEO_CODE: 'currentGeoCode',
  PUSH_NOTIFICATION_REGISTRATION_DATA: 'pushNotificationRegistrationData',
  USER_EMAIL: 'userEmail',
  RETURN_URL: 'returnUrl',
  SHARED_SITE_CODE: 'siteCodeAfterOnboarding',
} as const

/** Used for languages without texts of their own. */
export const FALLBACK_LANGUAGE = 'en-US'

/** In milliseconds. */
export const SECOND = 1000
export const MINUTE = 60 * SECOND
export const HOUR = 60 * MINUTE
/**
 * 24 × 60 × 60 × 1000 = 86,400,000.
 */
export const DAY = 24 * HOUR

/** How long the client's start waits for a server or device that does not respond. */
export const START_UP_PATIENCE = 10 * SECOND

/** For writes that a user can repeat without harm. Others have no limit, as they may have reached the server. */
export const REPEATABLE_WRITE_TIMEOUT = 20 * SECOND

export const ERROR_CODES = {
  INDEX_DB_SUPPORT: 'INDEX_DB_SUPPORT',
  NOT_FOUND: 'NOT_FOUND',
  SITE_LINK_INVALID: 'SITE_LINK_INVALID',
  FORBIDDEN: 'FORBIDDEN',
} as const

export const PERMISSION_ERRORS = {
  SITE_HIDDEN: 'SITE_HIDDEN',
  CONTRACT_DIFFERENT: 'CONTRACT_DIFFERENT',
} as const

export const AppName = { KESTRA: 'kestra', PELIO: 'pelio', LUMORA: 'lumora' } as const
/**
 * The union of the values, "kestra", "pelio" and "lumora", not of the upper-case keys.
 */
export type AppNameKey = (typeof AppName)[keyof typeof AppName]

/**
 * The capitals matter: `settings.ts` compares `APP_NAME` with "Lumora" to choose between "/api"
 * and "/api/mobile", so "lumora" would get the second.
 */
export const AppDisplayName = { KESTRA: 'Kestra', PELIO: 'Pelio', LUMORA: 'Lumora' } as const

export const IdentityProvider = { LYNTRA: 'Lyntr@' } as const

export const InputType = {
  DATE: 'date',
  DATETIMELOCAL: 'datetime-local',
  EMAIL: 'email',
  MONTH: 'month',
  NUMBER: 'number',
  PASSWORD: 'password',
  SEARCH: 'search',
  TEL: 'tel',
  TEXT: 'text',
  TIME: 'time',
  URL: 'url',
  WEEK: 'week',
} as const
/**
 * Shares its name with the object above, so one import serves both as a value, `InputType.DATE`,
 * and as the type of all its values. `Position`, `Size` and `WidgetType` work the same way.
 */
export type InputType = (typeof InputType)[keyof typeof InputType]

export const Position = { LEFT: 'left', RIGHT: 'right' } as const
export type Position = (typeof Position)[keyof typeof Position]

export const Size = { SMALL: 'small', MEDIUM: 'medium', LARGE: 'large' } as const
export type Size = (typeof Size)[keyof typeof Size]

export const WidgetType = { MINI: 'mini', NORMAL: 'normal' } as const
export type WidgetType = (typeof WidgetType)[keyof typeof WidgetType]

export const MimeType = {
  png: 'image/png',
  jpg: 'image/jpg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  bmp: 'image/bmp',
  pdf: 'application/pdf',
} as const

/**
 * Largest unit first and padded with zeros, so texts in this format sort in the order of their
 * dates.
 */
export const DATE_FORMAT = 'YYYY-MM-DD'
export const TIME_FORMAT = 'HH:mm'
/**
 * 12 × 86,400,000 = 1,036,800,000 milliseconds.
 */
export const OFFLINE_CACHE_TTL = 12 * DAY
export const DEFAULT_PAGE_SIZE = 10

/** Window widths in pixels at which layouts change. In style sheets: "@media (width >= --desk)". */
export const BREAKPOINTS = {
  XS: 440,
  S: 540,
  M: 720,
  TABLET: 768,
  L: 960,
  DESK: 1024,
  XL: 1140,
  WIDE: 1366,
} as const

/** The browser's default font size, which all widths assume; users can change it in the settings. */
export const DEFAULT_FONT_SIZE = 16

/**
 * The values are the words "yes" and "no", not booleans; "no" would count as true in a plain
 * condition.
 */
export const IN_APP_BROWSER_OPTIONS = {
  zoom: 'no',
  clearcache: 'yes',
  clearsessioncache: 'yes',
  location: 'no',
} as const
/**
 * `location` has to follow the spread, as the later entry wins; before it, "no" would remain.
 */
export const IN_APP_BROWSER_OPTIONS_WITH_LOCATION = { ...IN_APP_BROWSER_OPTIONS, location: 'yes' } as const

/** Unicode code points. */
export const EMOJIS = {
  wave: 128075,
  confused: 128533,
  party: 127881,
  speech: 128172,
  robot: 129302,
} as const

/**
 * Compare with the values, not the keys: `shareSiteIdentifier` stands for "ShareSiteIdentifier"
 * with a capital S.
 */
export const SETUP_OPTIONS = {
  FOOD_ORDER: {
    disableTimeSelection: 'disableTimeSelection',
    useGetMenuBeforeSubmit: 'useGetMenuBeforeSubmit',
    enableGuestOrdering: 'enableGuestOrdering',
  },
  RETAIL: {
    transactionalFeedbackFrom: 'transactionalFeedbackFrom',
    transactionalFeedbackTags: 'transactionalFeedbackTags',
    shareSiteIdentifier: 'ShareSiteIdentifier',
    hideTaxAndSubtotalAmount: 'hideTaxAndSubtotalAmount',
  },
  MY_ACCOUNT: { disableNotifications: 'disableNotifications' },
} as const

/** Path prefixes whose pages show no side bar. */
export const ROUTES_WITHOUT_NAVIGATION = ['/access', '/account/information', '/public_legal', '/onboarding']

/**
 * One object for all entries of `heroImages`, so a change to it shows up under every name. An app
 * with pictures of its own needs a separate object.
 */
const heroImageSet = {
  GOOD_MORNING: '/assets/widgets/hero-good-morning.jpg',
  GOOD_AFTERNOON: '/assets/widgets/hero-good-afternoon.jpg',
  GOOD_EVENING_BEFORE_MIDNIGHT: '/assets/widgets/hero-good-evening-before-midnight.jpg',
  GOOD_EVENING_AFTER_MIDNIGHT: '/assets/widgets/hero-good-evening-after_midnight.jpg',
}

/**
 * The keys are lower case, like the values of `AppName`, so a display name such as "Kestra" finds
 * no entry.
 */
export const heroImages = {
  default: heroImageSet,
  kestra: heroImageSet,
  tovik: heroImageSet,
  pelio: heroImageSet,
  lumora: heroImageSet,
}

export const LOCATION_LIST_TYPE = { MAP: 'map', LIST: 'list' } as const
export type LocationListType = (typeof LOCATION_LIST_TYPE)[keyof typeof LOCATION_LIST_TYPE]

export const scheduleTypeValues = { leave: 'leave', arrive: 'arrive' } as const
