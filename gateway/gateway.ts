import type { HttpBindings } from '@hono/node-server'
import type { Context, Hono } from 'hono'
import type { Account } from './data/accounts.ts'

export interface GatewaySettings {
  brand: string
  subscriptionKey: string
  tolvSubscriptionKey: string
  clientId: string
}

export interface GatewayEnv {
  Bindings: HttpBindings
  Variables: { settings: GatewaySettings; account: Account }
}

export type GatewayContext = Context<GatewayEnv>
type Routes = Hono<GatewayEnv>

/** Areas add their routes to these. The paths begin with their version, "/v1/...". */
interface Gateway {
  /** The main API, below "/api/mobile" and, for one brand, "/api". */
  api: Routes
  /** The second platform API, below "/tolv-api". */
  tolv: Routes
  /** Pages for users, and endpoints for browser tests, below "/gateway". They need no subscription key. */
  pages: Routes
}

export type Area = (gateway: Gateway) => void
