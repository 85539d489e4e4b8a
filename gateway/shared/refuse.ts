import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

/** Ends the call with an error response in the gateway's format. */
export function refuse(status: ContentfulStatusCode, Message: string, details?: object): never {
  throw new HTTPException(status, { res: Response.json({ Message, ...details }, { status }) })
}
