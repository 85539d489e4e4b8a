/*
 * Serves bus stops, the destinations from a stop, and schedules between two stops. Unknown stops
 * are refused with 404 by `findStop`, also where its result isn't used.
 */
import { HOUR } from '@/config/constants'
import { createSchedules, stops } from '@/modules/JourneyPlanner/mocks/bodies'
import type { Area, GatewayContext } from '../gateway.ts'
import { readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'

const findStop = (id: string) => stops.find(stop => stop.id === id) ?? refuse(404, 'This stop is unknown')

const listDestinations = (c: GatewayContext, origin: string) => {
  const { id } = findStop(origin)
  return c.json(stops.filter(stop => stop.id !== id))
}

/** No bus leaves from the depot, as an example without results. */
function listSchedules(c: GatewayContext) {
  findStop(readQuery(c, 'destinationStopId'))
  const { departureFrom, arrivalUntil } = c.req.query()
  // A missing or unreadable time parses to NaN, which is falsy and so leads to the 400.
  const time = Date.parse(departureFrom ?? arrivalUntil ?? '') || refuse(400, 'The time can’t be read')
  // A departure time wins if both are sent. For an arrival, the search starts two hours earlier:
  // until 10:00 gives schedules from 08:00.
  const from = new Date(departureFrom ? time : time - 2 * HOUR)
  const isRunning = findStop(readQuery(c, 'originStopId')).id !== 'stop-depot'
  return c.json(isRunning ? createSchedules(from) : [])
}

export const addJourneyPlanner: Area = ({ api }) => {
  api.get('/v1/journeyplanner/stops', signedIn, c => c.json(stops))
  api.get('/v1/journeyplanner/stops/:id/destinations', signedIn, c => listDestinations(c, c.req.param('id')))
  api.get('/v1/journeyplanner/schedules', signedIn, listSchedules)
}
