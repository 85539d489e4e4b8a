/*
 * Builds the address to which a single sign-on returns, with user name and geography in its query,
 * and recognises single sign-on users by their identity provider.
 */
import { APP_HOST } from '@/config/settings'
import { IdentityProvider } from '@/config/constants'
import { encodeEmail } from '@/helpers/encodeEmail'
import type { IdentityContext } from '../api/account/accountApi'
import { pagePaths } from '../config'

/** The path to which the identity gateway redirects after a single sign-on. */
export const getSSOReturnUrl = (username: string, geocode: string) =>
  `${pagePaths.Idp}?username=${encodeEmail(username)}&geocode=${encodeURIComponent(geocode)}`

/**
 * The same path made absolute with the app's host.
 */
export const getSSOCallbackUrl = (username: string, geocode: string) =>
  APP_HOST + getSSOReturnUrl(username, geocode)

/**
 * False without a context.
 */
export const isSSOUser = (identityContext?: IdentityContext) =>
  identityContext?.provider === IdentityProvider.LYNTRA
