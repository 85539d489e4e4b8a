/*
 * Answers with the services available at a site, or with 404 if findServices does not know it.
 * Both routes end in answerServices and differ just in where the siteId comes from, the query or
 * the path.
 */
import { findServices } from '../data/services.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'

const answerServices = (c: GatewayContext, siteId: string) =>
  c.json({ availableServices: findServices(siteId) ?? refuse(404, 'This site is unknown') })

/** The client shows the modules of these services. */
export const addSiteServices: Area = ({ api, tolv }) => {
  api.get('/v2/site/availableservices', signedIn, c => answerServices(c, readQuery(c, 'siteId')))
  tolv.get('/v1/sites/:siteId/available-services', signedIn, c => answerServices(c, c.req.param('siteId')))
}
