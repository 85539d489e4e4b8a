/*
 * Times a repeated visit to `/home`, until its `h1` is present.
 */
import { timeSilentStart } from '../timeSilentStart.mjs'

export { limit, unit } from '../timeSilentStart.mjs'
export const name = 'coming back to the home page while the gateway is silent'

export const measure = visit => timeSilentStart(visit, '/home', '#root h1')
