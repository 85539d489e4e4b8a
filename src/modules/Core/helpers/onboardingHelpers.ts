import { APP_HOST } from '@/config/settings'
import { IdentityProvider } from '@/config/constants'
import type { IdentityContext } from '../api/account/accountApi'
import { pagePaths } from '../config'

/** Where a finished sign-on at the identity gateway comes back to. */
export const getSSOReturnUrl = (username: string, geocode: string) =>
  `${pagePaths.Idp}?username=${encodeURIComponent(username)}&geocode=${encodeURIComponent(geocode)}`

export const getSSOCallbackUrl = (username: string, geocode: string) =>
  APP_HOST + getSSOReturnUrl(username, geocode)

/** Whether the user signs in through the identity gateway. */
export const isSSOUser = (identityContext?: IdentityContext) =>
  identityContext?.provider === IdentityProvider.LYNTRA
