/*
 * Serves events with their reactions and the user's interest, plus a fixed list of preferences.
 * Both list routes go through `findEvents` and differ only in the test they pass for a day.
 * Reactions and interest are written to the stored event, so later lists and reads of the same
 * state include them.
 */
import { toIsoDateString } from '@/helpers/dateTime'
import type { ReactionType } from '@/helpers/reactions.helpers'
import { preferences } from '@/modules/Events/mocks/preferences'
import { EVENTS } from '../data/events.ts'
import { toImageRecords } from '../data/pictures.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { react } from '../shared/react.ts'
import { readBody, readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'
import { createState } from '../shared/world.ts'

const eventsOf = createState(EVENTS)

/** The events of the requested site with a day that matches. */
function findEvents(c: GatewayContext, isAsked: (day: string) => boolean) {
  const siteId = readQuery(c, 'siteId')
  // One matching day is enough, so an event with past and coming days is in both lists. An event
  // without dates never matches. A day without a value becomes `''`, which sorts before every date
  // and so counts as past.
  return eventsOf(c).filter(
    ({ sites, eventDates }) =>
      sites.some(({ id }) => id === siteId) && eventDates?.some(day => isAsked(day ?? '')),
  )
}

/** An unknown event gives the status 400, as in the real gateway, not 404. */
const findEvent = (c: GatewayContext, id: string) =>
  eventsOf(c).find(event => event.id === id) ?? refuse(400, 'This event is unknown')

/**
 * The images are replaced in a copy, so the stored event keeps its original references.
 */
function answerEvent(c: GatewayContext, id: string) {
  const event = findEvent(c, id)
  return c.json({ ...event, images: toImageRecords(event.images) })
}

/**
 * Shared by setting and removing a reaction; `null` stands for none. The result of `react` has to
 * be stored, or the next read would show the old reactions.
 */
function changeReaction(c: GatewayContext, me: ReactionType | null) {
  const event = findEvent(c, c.req.param('id') ?? '')
  event.reactions = react(event.reactions, me)
  return c.json(event.reactions)
}

export const addEvents: Area = ({ api, tolv }) => {
  tolv.get('/v1/events', signedIn, c => {
    const today = toIsoDateString(new Date())
    const isFuture = readQuery(c, 'filterType') === 'future'
    // Days are compared as text, which follows the calendar for year-month-day strings. If today
    // is `2026-03-05`, that day is still future and `2026-03-04` is past.
    const events = findEvents(c, day => (isFuture ? day >= today : day < today))
    const isPreferred = readQuery(c, 'preferredevents') === 'true'
    // Without `preferredevents=true`, events are kept whether or not the user is interested.
    return c.json({ events: events.filter(event => event.isUserInterested || !isPreferred) })
  })
  tolv.get('/v1/events/:id', signedIn, c => answerEvent(c, c.req.param('id')))
  tolv.post('/v1/events/:id/reaction', signedIn, async c => {
    const { reactionType } = await readBody<{ reactionType: ReactionType }>(c, 'reactionType')
    return changeReaction(c, reactionType)
  })
  tolv.delete('/v1/events/:id/reaction', signedIn, c => changeReaction(c, null))
  tolv.post('/v1/events/:id/user-interested', signedIn, async c => {
    const { isUserInterested } = await readBody<{ isUserInterested: boolean }>(c, 'isUserInterested')
    findEvent(c, c.req.param('id')).isUserInterested = isUserInterested
    return c.body(null, 204)
  })

  api.get('/v3/event/list', signedIn, c => {
    const [first, last] = [readQuery(c, 'startDate'), readQuery(c, 'endDate')]
    // Both ends are included, so equal start and end dates ask for a single day.
    return c.json({ events: findEvents(c, day => day >= first && day <= last) })
  })
  api.get('/v3/event', signedIn, c => answerEvent(c, readQuery(c, 'id')))
  api.get('/v2/preferences', signedIn, c => c.json({ preferences }))
}
