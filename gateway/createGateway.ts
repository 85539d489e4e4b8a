/*
 * Assembles one Hono app from three sub-apps. A request first gets the settings, then the
 * middleware of the sub-app mounted at its path, then a route added by an area. `pages` gets no
 * middleware here.
 */
import { Hono } from 'hono'
import { AREAS } from './areas.ts'
import type { GatewayEnv, GatewaySettings } from './gateway.ts'
import { recordCalls } from './shared/calls.ts'
import { applyFaults } from './shared/faults.ts'
import { checkSubscriptionKey } from './shared/subscriptionKeys.ts'

/** A local replacement for the real gateway, with the same checks and response formats. */
export function createGateway(settings: GatewaySettings) {
  const [api, tolv, pages] = [new Hono<GatewayEnv>(), new Hono<GatewayEnv>(), new Hono<GatewayEnv>()]
  for (const routes of [api, tolv]) routes.use(recordCalls, applyFaults)
  api.use(checkSubscriptionKey('subscriptionKey'))
  tolv.use(checkSubscriptionKey('tolvSubscriptionKey'))
  // Must follow the `use` calls: Hono runs handlers in the order of registration, so routes added
  // earlier would answer before the key check.
  for (const addRoutes of AREAS) addRoutes({ api, tolv, pages })

  return new Hono<GatewayEnv>()
    .use((c, next) => {
      c.set('settings', settings)
      return next()
    })
    .route('/gateway', pages)
    .route('/tolv-api', tolv)
    .route('/api/mobile', api)
    .route('/api', api)
    .notFound(c => c.json({ Message: `The local gateway does not know ${c.req.method} ${c.req.path}` }, 404))
}
