/*
 * Lists the sites, finds one by its code and switches the signed-in user to another. The public
 * list and the search by code work without a sign-in, whereas a switch needs one because it writes
 * to the account.
 */
import type { Site } from '@/modules/Sites/types/sitesState'
import { CONTRACT, findSite, type GatewaySite, SITES } from '../data/sites.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readBody, readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'

/**
 * Takes code and themeId out of the answer. Any other field that is added to GatewaySite does
 * reach the client.
 */
const toListed = ({ code: _code, themeId: _themeId, ...site }: GatewaySite): Site => site

const listSites = (c: GatewayContext) => c.json({ sites: SITES.map(toListed) })

function findByCode(c: GatewayContext) {
  // As the input is put in upper case, the codes in SITES have to be in upper case, too, or they
  // would never match.
  const code = readQuery(c, 'code').toUpperCase()
  const site = SITES.find(candidate => candidate.code === code) ?? refuse(404, 'No site has this code')
  return c.json({
    contract: { id: CONTRACT.id, name: CONTRACT.name },
    site: { id: site.id, name: site.name },
  })
}

/** Users without a contract get that of their first site. */
function switchTo(c: GatewayContext, siteId: string) {
  const site = findSite(siteId) ?? refuse(404, 'This site is unknown')
  c.var.account.siteId = site.id
  // Site and contract are written together, so they stay consistent, and an unknown site is
  // refused before either changes.
  c.var.account.contractId = site.contractId
  return c.json({}, 202)
}

export const addSites: Area = ({ api, tolv }) => {
  tolv.get('/v1/sites/user-available', signedIn, listSites)
  tolv.get('/v1/sites/public', listSites)
  tolv.get('/v1/sites/by-code', findByCode)
  tolv.post('/v1/sites/switch/:siteId', signedIn, c => switchTo(c, c.req.param('siteId')))

  api.get('/v4/sites/available-sites', signedIn, listSites)
  api.get('/v3/public/available-sites', listSites)
  api.get('/v4/registrations/codes', findByCode)
  api.post('/v4/users/activesite', signedIn, async c => {
    const { siteId } = await readBody<{ siteId: string }>(c, 'siteId')
    return switchTo(c, siteId)
  })
}
