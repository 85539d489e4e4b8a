import type { GatewayContext } from '../gateway.ts'
import { refuse } from './refuse.ts'

/** Reads the JSON body. Responds with 400 if a required field is missing or empty. */
export async function readBody<Body extends object>(c: GatewayContext, ...required: (keyof Body & string)[]) {
  const body = await c.req.json<Body>().catch(() => refuse(400, 'The body is not JSON'))
  const missing = required.filter(name => [undefined, null, ''].includes(body[name] as string))
  return missing.length > 0 ? refuse(400, `Missing in the body: ${missing.join(', ')}`) : body
}

/** Reads a query parameter. Responds with 400 if it is missing or empty. */
export const readQuery = (c: GatewayContext, name: string) =>
  c.req.query(name) || refuse(400, `Missing in the query: ${name}`)
