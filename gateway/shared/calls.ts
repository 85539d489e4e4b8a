import type { MiddlewareHandler } from 'hono'
import type { GatewayContext, GatewayEnv } from '../gateway.ts'
import { createState } from './world.ts'

const KEPT_CALLS = 500

export interface Call {
  method: string
  /** Begins with the version: "/v1/sites". */
  path: string
  query: Record<string, string[]>
  headers: Record<string, string>
  body: string
}

export const callsOf = createState<Call[]>([])

/** The path without the prefix of its API, as the client's endpoints name it. */
export const pathOf = (c: GatewayContext) => c.req.path.replace(/^\/(api\/mobile|api|tolv-api)/, '')

/** Matches "GET /v1/sites/*"; "*" stands for one path segment, or for any method. */
export function isCall(pattern: string, { method, path }: Pick<Call, 'method' | 'path'>) {
  const [wantedMethod, wantedPath = ''] = pattern.split(' ')
  const wanted = wantedPath.split('/')
  const segments = path.split('/')
  return (
    (wantedMethod === '*' || wantedMethod === method) &&
    wanted.length === segments.length &&
    wanted.every((segment, index) => segment === '*' || segment === segments[index])
  )
}

export const recordCalls: MiddlewareHandler<GatewayEnv> = async (c, next) => {
  const calls = callsOf(c)
  calls.push({
    method: c.req.method,
    path: pathOf(c),
    query: c.req.queries(),
    headers: c.req.header(),
    body: await c.req.text(),
  })
  if (calls.length > KEPT_CALLS) calls.shift()
  await next()
}
