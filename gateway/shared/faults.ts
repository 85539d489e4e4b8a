import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import type { MiddlewareHandler } from 'hono'
import { setTimeout as wait } from 'node:timers/promises'
import type { GatewayContext, GatewayEnv } from '../gateway.ts'
import { isCall, pathOf } from './calls.ts'
import { createState } from './world.ts'

/** Replaces or delays the usual response to a call. */
export interface Fault {
  /** "GET /v1/sites/*"; see `isCall`. */
  call: string
  /** Responds with this status and with `body`: a string as HTML, anything else as JSON. */
  status?: number
  body?: unknown
  /** Delays the response, in milliseconds. */
  delay?: number
  /** Breaks the connection; with 'afterwards', only after the call has been processed. */
  drop?: boolean | 'afterwards'
  /** How often this happens. Default: always. */
  times?: number
}

export const faultsOf = createState<Fault[]>([])

function takeFault(c: GatewayContext) {
  const call = { method: c.req.method, path: pathOf(c) }
  const fault = faultsOf(c).find(({ call: pattern, times }) => times !== 0 && isCall(pattern, call))
  if (fault?.times) fault.times--
  return fault
}

/** Breaks the connection after the headers, because browsers repeat a call whose connection closes before. */
function breakConnection({ env }: GatewayContext) {
  env.outgoing.writeHead(200, { 'content-length': '1000' })
  env.outgoing.flushHeaders()
  env.outgoing.destroy()
  return RESPONSE_ALREADY_SENT
}

export const applyFaults: MiddlewareHandler<GatewayEnv> = async (c, next) => {
  const fault = takeFault(c)
  if (fault?.delay) await wait(fault.delay)
  if (fault?.drop === 'afterwards') {
    await next()
    c.res = undefined
  }
  if (fault?.drop) {
    c.res = breakConnection(c)
    return undefined
  }
  if (!fault?.status) return next()
  const isPage = typeof fault.body === 'string'
  const body = isPage ? String(fault.body) : JSON.stringify(fault.body)
  const headers = { 'content-type': isPage ? 'text/html' : 'application/json' }
  return new Response(body, { status: fault.status, headers })
}
