import type { MiddlewareHandler } from 'hono'
import type { GatewayEnv } from '../gateway.ts'
import { refuse } from './refuse.ts'
import { readAccessToken } from './tokens.ts'

/** Lets only users with a valid access token through; the route then finds them in `c.var.account`. */
export const signedIn: MiddlewareHandler<GatewayEnv> = async (c, next) => {
  const account = (await readAccessToken(c)) ?? refuse(401, 'The access token is missing, wrong or too old')
  c.set('account', account)
  await next()
}
