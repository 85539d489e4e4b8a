import type { MiddlewareHandler } from 'hono'
import type { GatewayEnv } from '../gateway.ts'
import { refuse } from './refuse.ts'
import { readAccessToken } from './tokens.ts'

/** Requires a valid access token, and sets `c.var.account` to its user. */
export const signedIn: MiddlewareHandler<GatewayEnv> = async (c, next) => {
  const account = (await readAccessToken(c)) ?? refuse(401, 'The access token is missing, wrong or too old')
  c.set('account', account)
  await next()
}
