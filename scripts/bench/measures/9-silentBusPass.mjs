/*
 * Times a repeated visit to `/my_bus`, until an SVG 200 high is present.
 */
import { timeSilentStart } from '../timeSilentStart.mjs'

export { limit, unit } from '../timeSilentStart.mjs'
export const name = 'coming back to the bus pass while the gateway is silent'

export const measure = visit => timeSilentStart(visit, '/my_bus', '#root svg[height="200"]')
