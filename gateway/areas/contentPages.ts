/*
 * Serves content pages from a fixed list. Both routers share `answerPage`, one with the id in the
 * path and the other with it in the query.
 */
import { CONTENT_PAGES } from '../data/contentPages.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'

const answerPage = (c: GatewayContext, id: string) =>
  c.json(CONTENT_PAGES.find(page => page.id === id) ?? refuse(404, 'This page is unknown'))

export const addContentPages: Area = ({ api, tolv }) => {
  tolv.get('/v1/contentpages/:id', signedIn, c => answerPage(c, c.req.param('id')))
  // A page without children, or an unknown id, gives an empty array, not 404.
  tolv.get('/v1/contentpages/:id/children', signedIn, c =>
    c.json(CONTENT_PAGES.filter(({ parent }) => parent?.id === c.req.param('id'))),
  )
  api.get('/v2/site/contentpage', signedIn, c => answerPage(c, readQuery(c, 'id')))
}
