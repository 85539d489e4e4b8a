/*
 * Collects the response bodies that `mockResponse` picks by export name.
 */
import { events } from './events'
import { preferences } from './preferences'

export const list = { events }
export const event = events[0]
export const eventPreferences = { preferences }
