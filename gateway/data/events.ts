import { events } from '@/modules/Events/mocks/events'
import { photo } from './pictures.ts'
import { MILL_YARD, OBSERVATORY, RIVERSIDE } from './sites.ts'

const OF_ONE_SITE: Partial<Record<string, string>> = {
  'event-1': RIVERSIDE.id,
  'event-4': OBSERVATORY.id,
}
const EVERY_SITE = [RIVERSIDE.id, OBSERVATORY.id, MILL_YARD.id]

/** `images` contains ids, which the single event's endpoint replaces by the images. */
export const EVENTS = events.map(event => {
  const ownSite = OF_ONE_SITE[event.id]
  return {
    ...event,
    images: [photo(event.name ?? '')],
    sites: (ownSite ? [ownSite] : EVERY_SITE).map(id => ({ id })),
  }
})
