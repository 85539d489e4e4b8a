/*
 * Turns the query of a workplace link into checked values, or undefined. It only reads the token;
 * whether the gateway accepts it is found out later by `proveLink`.
 */
import { toRegionCode } from '../../helpers/toRegionCode'
import { getTokenPayload, type TokenPayload } from '../../helpers/tokensHelpers'

export interface WorkplaceLink {
  regionCode: string
  geoCode: string
  token: string
  user: TokenPayload
  /** The page to open. */
  target: string
}

/**
 * "Order/Menu" passes and becomes "/order/menu". A leading slash, a dot or a colon fails, so the
 * target stays a path within the app.
 */
const isModuleName = (text: string) => /^[\w-][\w\-/]*$/.test(text)

function readToken(token: string) {
  try {
    const payload = getTokenPayload(token)
    // A payload without an expiry time fails the comparison too, and counts as expired.
    return payload.userName && payload.tokenValidTill > Date.now() ? payload : undefined
  } catch {
    return undefined
  }
}

/** Undefined if a parameter is missing, or the token is invalid or has expired. */
export function readWorkplaceLink(query: URLSearchParams): WorkplaceLink | undefined {
  const regionCode = toRegionCode(query.get('regionCode'))
  const geoCode = query.get('geoCode')
  const token = query.get('token')
  const module = query.get('module') ?? ''
  const user = token ? readToken(token) : undefined
  if (!token || !geoCode || !user || !regionCode) return undefined
  return {
    regionCode,
    geoCode,
    token,
    user,
    target: isModuleName(module) ? `/${module}`.toLowerCase() : '/home',
  }
}
