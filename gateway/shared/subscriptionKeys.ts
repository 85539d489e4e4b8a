import type { MiddlewareHandler } from 'hono'
import type { GatewayEnv } from '../gateway.ts'
import { refuse } from './refuse.ts'

/** Every call needs the key of its API twice: in a header and in the query. */
export const checkSubscriptionKey =
  (setting: 'subscriptionKey' | 'tolvSubscriptionKey'): MiddlewareHandler<GatewayEnv> =>
  async (c, next) => {
    const key = c.var.settings[setting]
    const sent = [c.req.header('ocp-apim-subscription-key'), c.req.query('subscription-key')]
    if (sent.some(value => value !== key)) refuse(401, 'Access denied: missing or invalid subscription key')
    await next()
  }
