/*
 * Issues and checks the gateway's own signed tokens. Signing in yields an access and a refresh
 * token, told apart by their audience, and both lead back to an account through the email in their
 * subject. The token settings and the ids of used refresh tokens are kept for each world.
 */
import { errors, jwtVerify, SignJWT } from 'jose'
import type { Account } from '../data/accounts.ts'
import type { GatewayContext } from '../gateway.ts'
import { findAccount } from './accounts.ts'
import { refuse } from './refuse.ts'
import { createState } from './world.ts'

const ISSUER = 'local-gateway'
/** Needs no protection, as it only signs tokens for test users. */
const SIGNING_KEY = new TextEncoder().encode('the local gateway signs its own tokens with this')

export const tokenSettingsOf = createState({ lifetime: 3600 })
const usedRefreshTokensOf = createState(new Set<string>())

/**
 * The lifetime is in seconds and is added to the current time, because a number passed as the
 * expiration is an absolute time. The random id is what later marks a refresh token as used.
 */
const sign = (claims: Record<string, unknown>, subject: string, audience: string, lifetime: number) =>
  new SignJWT(claims)
    .setProtectedHeader({ alg: 'HS256', typ: 'JWT' })
    .setSubject(subject)
    .setIssuer(ISSUER)
    .setAudience(audience)
    .setJti(crypto.randomUUID())
    .setNotBefore('-1 minute')
    .setExpirationTime(Math.floor(Date.now() / 1000) + lifetime)
    .sign(SIGNING_KEY)

const claimsOf = (account: Account) => ({
  name: `${account.firstName} ${account.lastName}`,
  cid: account.contactId,
  ccid: account.contractId,
  rsid: account.siteId,
  role: account.roles,
  ...(account.isSso && { sso: 'true' }),
})

export async function issueTokens(c: GatewayContext, account: Account) {
  const { lifetime } = tokenSettingsOf(c)
  return {
    access_token: await sign(claimsOf(account), account.email, 'access', lifetime),
    token_type: 'bearer',
    expires_in: lifetime,
    refresh_token: await sign({}, account.email, 'refresh', 30 * 24 * 3600),
  }
}

/**
 * Returns undefined for a token that is malformed, expired or meant for the other audience; any
 * other error is passed on.
 */
async function verify(token: string, audience: string) {
  try {
    const { payload } = await jwtVerify(token, SIGNING_KEY, { issuer: ISSUER, audience })
    return payload
  } catch (error) {
    if (error instanceof errors.JOSEError) return undefined
    throw error
  }
}

export async function readAccessToken(c: GatewayContext) {
  const token = c.req.header('authorization')?.replace(/^Bearer /, '')
  return findAccount(c, token && (await verify(token, 'access'))?.sub)
}

/** A refresh token can only be used once. */
export async function redeemRefreshToken(c: GatewayContext, token: string) {
  const payload = await verify(token, 'refresh')
  const account = findAccount(c, payload?.sub)
  const used = usedRefreshTokensOf(c)
  // Nothing is awaited between this check and the marking below, so of two simultaneous calls with
  // one token only the first succeeds.
  if (!payload?.jti || !account || used.has(payload.jti)) return refuse(400, 'invalid_grant')
  used.add(payload.jti)
  return account
}
