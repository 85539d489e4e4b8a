import type { ThemeSetting } from '@/config/settings'

export interface SetupOption {
  name?: string | null
  value: string | null
  code?: string | null
  isServiceType?: boolean
  isServicePointer?: boolean
}

export interface ServiceNavigation {
  isEnabled: boolean
  orderIndex: number
  name: string
  imageId?: string | null
  imageName?: string | null
}

/** A service of the user's site, as the server lists it. */
export interface AvailableService {
  id?: string
  name: string
  setupOptions?: SetupOption[] | null
  navigation?: ServiceNavigation | null
  contentPageId?: string | null
}

export interface Currency {
  currencyName?: string
  currencySymbol?: string
  isoCode?: string
  exchangeRate?: number
  precision?: number
}

/** The site in the user context. The Sites module's `Site` has more details. */
export interface ActiveSite {
  id: string
  code?: string
  name: string
  isActive?: boolean
  currency?: Currency | null
}

export interface Contract {
  id: string
  code?: string
  name: string
}

export interface PreferredLanguage {
  id: string
  languageCode: string
  name?: string
  displayName?: string
}

export interface PreferredLocation {
  id: string
  name: string
  title?: string
  site?: { id: string; name: string }
}

export interface Theme {
  id: string
  name: string
  settings: ThemeSetting[]
}

export interface CoreUser {
  username: string
  firstName: string
  lastName?: string
  email?: string
  mobile?: string | null
  qrCode?: string | null
  contactId?: string
  isGuest?: boolean
  isSSOUser?: boolean
  contract?: Contract | null
  preferredLanguage?: PreferredLanguage | null
  preferredLanguageId?: string
  communicationPreferences?: { allowContent?: string; allowOffers?: string }
  preferredLocation?: PreferredLocation | null
  theme?: { id: string; name: string; lastModifiedOn?: string } | null
  /** The answer to the tracking prompt of iOS. */
  useDataTracking?: boolean
}

export type MsTeamsContext = {
  TeamsContext: { app?: { host?: { name?: string } } } | null
  shouldRetryInit: boolean
}

/** The server's answer for the installed version. Only the types "Force" and "Soft" mean an update. */
export interface AppVersionInfo {
  type?: string | null
  title?: string | null
  message?: string | null
  storeUrl?: string | null
}

export type CoreLock =
  'tokenRefresh' | 'getUserContext' | 'getAvailableServices' | 'updateUserContext' | 'register'

export interface CoreState {
  access: {
    invalidPsw: boolean
    isFirstLogin: boolean
    shouldSelectSiteContext?: boolean
    /** Whether the device has stored this user's data on an earlier visit. */
    isReturning?: boolean
  }
  context: {
    currentGeoCode?: string
    theme: Theme | null
    site?: ActiveSite | null
    siteIdBeforeChange: null
    previousSite?: Partial<ActiveSite> | null
    siteHasChanged?: boolean
  }
  user: CoreUser
  services: {
    list: AvailableService[]
    /** The site whose services the list has. */
    siteId?: string
    visited: unknown[]
    /** Whether the list is empty because it has failed to load, not because the site has no services. */
    isMissing?: boolean
  }
  locks: Partial<Record<CoreLock, boolean>>
  /** The outcome of the last load of the user's data. It tells a failure from a missing contract. */
  userContextStatus?: 'loaded' | 'failed'
  errors: Record<string, unknown>
  appVersionInfo?: AppVersionInfo
  msTeamsContext?: MsTeamsContext
  firebase: { isTokenExisting?: boolean }
  legalDocs: { list?: unknown[]; detailed: Record<string, unknown> }
  notifications: { items: unknown[]; pageIndex: number; total: number; unreadNotificationCount: number }
  sites: { list: unknown[]; visited: Record<string, unknown> }
  identity: {
    client: string | null
    type: string | null
    provider: string | null
    tokenUrl: string | null
    useSystemBrowser: boolean
  }
}

/** Has the persistence middleware store the slice `moduleId`; `userSpecific` is true by default. */
export interface PersistDescriptor {
  moduleId: string
  cacheVersion: string
  userSpecific?: boolean
}
