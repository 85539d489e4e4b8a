import { hasRefreshToken, isLoggedIn } from '@/api/isLoggedIn'
import type { TokenResponse } from '@/api/types'
import { HOUR, LOCAL_STORAGE_KEYS } from '@/config/constants'
import { USE_MOCK_DATA } from '@/config/settings'
import { base64ToBytes } from '@/helpers/base64'

const MAX_TOKEN_LENGTH = 4000

export const UserRole = { HELPDESK: 'Consumer App User - Helpdesk' } as const

interface TokenClaims {
  sub?: string
  ccid?: string
  rsid?: string
  role?: string | string[]
  sso?: string
  exp?: number
}

export interface TokenPayload {
  roles?: string | string[]
  contractId?: string
  registrationSiteId?: string
  userName?: string
  tokenValidTill: number
  isSSO?: string
}

function decodeTokenPayload(token: string | null | undefined): TokenClaims {
  if (!token) return {}
  const payload = token.split('.')[1]
  if (!payload) throw new Error('The access token has no payload')
  const bytes = base64ToBytes(payload.replaceAll('-', '+').replaceAll('_', '/'))
  return JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(bytes)) as TokenClaims
}

/** The token's expiry in milliseconds since the epoch; NaN if it has none. */
export const getTokenExp = (token: string | null | undefined) =>
  USE_MOCK_DATA ? Date.now() + HOUR : Math.floor(Number(decodeTokenPayload(token).exp) * 1000)

export function removeTokens() {
  localStorage.removeItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN)
  localStorage.removeItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL)
  localStorage.removeItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)
  localStorage.removeItem(LOCAL_STORAGE_KEYS.SHARED_SITE_CODE)
}

/** The access token's expiry; NaN or 0 if the token can't be used. Throws if it can't be read. */
export const getUsableTill = (accessToken: string, maxLength = MAX_TOKEN_LENGTH) =>
  accessToken && accessToken.length <= maxLength ? getTokenExp(accessToken) : NaN

/** Stores the tokens of a login or refresh. An unusable access token signs the user out. */
export function saveTokens({ access_token, refresh_token }: TokenResponse, maxLength?: number) {
  const validTill = getUsableTill(access_token, maxLength)
  if (!validTill) {
    removeTokens()
    return
  }
  localStorage.setItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN, access_token)
  localStorage.setItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL, String(validTill))
  if (refresh_token) localStorage.setItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN, refresh_token)
  else localStorage.removeItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)
}

/** The claims of an access token, by default of the stored one. */
export function getTokenPayload(token = localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN)): TokenPayload {
  const claims = decodeTokenPayload(token)
  return {
    roles: claims.role,
    contractId: claims.ccid,
    registrationSiteId: claims.rsid,
    userName: claims.sub,
    tokenValidTill: Number(claims.exp) * 1000,
    isSSO: claims.sso,
  }
}

/** The token's user name in lower case, for comparisons; undefined without a valid token. */
export function getTokenOwner(token?: string | null) {
  try {
    return getTokenPayload(token).userName?.toLowerCase()
  } catch {
    return undefined
  }
}

/** Whether somebody is signed in, though their access token may have expired. */
export const hasSession = () => isLoggedIn() || hasRefreshToken()

/** Whether somebody has signed in and not out again, though their session may have ended. */
export const hasTokens = () =>
  Boolean(
    localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN) ??
    localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN),
  )

export function isHelpdeskUser() {
  const { roles } = getTokenPayload()
  const helpdesk = UserRole.HELPDESK.toLowerCase()
  return Array.isArray(roles)
    ? roles.some(role => role.toLowerCase().includes(helpdesk))
    : roles?.toLowerCase() === helpdesk
}
