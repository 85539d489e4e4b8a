import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

/** Ends the call with an error answer in the gateway's shape. */
export function refuse(status: ContentfulStatusCode, Message: string, details?: object): never {
  throw new HTTPException(status, { res: Response.json({ Message, ...details }, { status }) })
}
