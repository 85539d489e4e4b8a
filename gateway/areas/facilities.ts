/*
 * Looks up facilities by site or by id for both routers. The handlers are shared, and only the
 * place of the id differs: in the path or in the query.
 */
import { findFacilities, findFacility } from '../data/facilities.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'

const list = (c: GatewayContext) => c.json({ facilities: findFacilities(readQuery(c, 'siteId')) })

/**
 * `findFacility` has no result for an unknown id, which becomes a 404.
 */
const read = (c: GatewayContext, id: string) =>
  c.json(findFacility(id) ?? refuse(404, 'This facility is unknown'))

export const addFacilities: Area = ({ api, tolv }) => {
  tolv.get('/v1/facilities', signedIn, list)
  tolv.get('/v1/facilities/:id', signedIn, c => read(c, c.req.param('id')))

  api.get('/v2/facility/list', signedIn, list)
  api.get('/v2/facility', signedIn, c => read(c, readQuery(c, 'id')))
}
