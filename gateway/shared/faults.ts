import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import type { MiddlewareHandler } from 'hono'
import { setTimeout as wait } from 'node:timers/promises'
import type { GatewayContext, GatewayEnv } from '../gateway.ts'
import { isCall, pathOf } from './calls.ts'
import { createState } from './world.ts'

/** What happens to a call in place of, or before, its usual answer. */
export interface Fault {
  /** "GET /v1/sites/*"; see `isCall`. */
  call: string
  /** Answers with this status, and with `body` when there is one: a text as a web page, anything else as JSON. */
  status?: number
  body?: unknown
  /** Waits so many milliseconds first. */
  delay?: number
  /** Breaks the connection, `afterwards` only when the call has done its work and the answer is on its way. */
  drop?: boolean | 'afterwards'
  /** How often it happens; always when absent. */
  times?: number
}

export const faultsOf = createState<Fault[]>([])

function takeFault(c: GatewayContext) {
  const call = { method: c.req.method, path: pathOf(c) }
  const fault = faultsOf(c).find(({ call: pattern, times }) => times !== 0 && isCall(pattern, call))
  if (fault?.times) fault.times--
  return fault
}

/** The answer breaks off after its head, since a browser repeats a call whose connection just closes. */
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
