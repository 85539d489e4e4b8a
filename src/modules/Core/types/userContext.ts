/*
 * Types the raw answer that `toCoreUser` reads; `username`, `dayOfBirth` and `completedAppSetup`
 * are not copied from it.
 */
import type { ActiveSite, Contract, CoreUser, PreferredLanguage, PreferredLocation } from './coreState'

/** The signed-in user's data as the server sends it. */
export interface UserContext {
  contactId: string
  firstName: string
  lastName: string
  email: string
  username?: string
  mobile?: string | null
  qrCode?: string | null
  dayOfBirth?: string
  contract?: Contract | null
  /**
   * If it is null or absent, the user is asked to choose a site.
   */
  site?: ActiveSite | null
  preferredLanguage?: PreferredLanguage | null
  completedAppSetup?: boolean
  allowContent?: string
  allowOffers?: string
  theme?: CoreUser['theme']
  preferredLocation?: PreferredLocation | null
}
