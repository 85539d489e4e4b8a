/*
 * Looks up fixed data, such as COLLEAGUES, SITES and the lists below, and reshapes it for the
 * client, with a refusal for an unknown site, location or asset. The handlers keep no state of
 * their own. validateQrCode is the one that changes something: it writes the scanned site to the
 * signed-in account and so affects the user's later calls.
 */
import { removeAccents } from '@/helpers/removeAccents'
import { COLLEAGUES } from '../data/colleagues.ts'
import { findLocations } from '../data/locations.ts'
import { findSite, SITES } from '../data/sites.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'

/**
 * Applied to both sides of the comparison, so neither accents nor capitals matter: "JOSÉ" and
 * "jose" become the same text.
 */
const normalise = (text: string) => removeAccents(text).toLowerCase()

function searchContacts(c: GatewayContext) {
  const search = normalise(c.req.query('search') ?? '')
  // The three fields are joined with spaces before the search, so one search text may span the
  // first and the last name, in that order.
  const found = COLLEAGUES.filter(({ firstName, lastName, email }) =>
    normalise(`${firstName} ${lastName} ${email}`).includes(search),
  )
  return c.json({ data: found.slice(0, Number(c.req.query('pageSize') ?? 10)) })
}

const listLocations = (c: GatewayContext) =>
  c.json(findLocations(readQuery(c, 'siteId')) ?? refuse(404, 'This site is unknown'))

/** A valid code also switches the user to its site, unless access to that site is restricted. */
function validateQrCode(c: GatewayContext) {
  const site = findSite(readQuery(c, 'siteId')) ?? refuse(404, 'This site is unknown')
  const locationId = readQuery(c, 'locationId')
  // The location has to belong to the scanned site. An id from another site is refused just like
  // one that does not exist.
  if (!findLocations(site.id)?.some(({ id }) => id === locationId)) refuse(404, 'This location is unknown')
  if (site.siteAccessRestrictionLevelId) refuse(403, 'The user may not enter this site')
  // Stands after all the refusals, so a rejected code leaves the user's site as it was.
  c.var.account.siteId = site.id
  return c.json({ site: { id: site.id, name: site.name } })
}

/**
 * The position in this list decides the id, from "101" for Cleaning to "106" for Pest control. A
 * type inserted in the middle would shift the ids of those after it, so add new ones at the end.
 */
const REQUEST_TYPES = [
  'Cleaning',
  'Repair',
  'Heating and cooling',
  'Electricity',
  'Furniture',
  'Pest control',
]

const listRequestTypes = (c: GatewayContext) => {
  readQuery(c, 'siteId')
  return c.json({
    serviceRequestTypes: REQUEST_TYPES.map((name, index) => ({ id: String(101 + index), name })),
  })
}

const listTemplates = (c: GatewayContext) =>
  c.json({
    data: [
      { id: 'leak', name: 'Leak', title: 'Something leaks', description: 'Where does the water come from?' },
    ],
  })

/** Asset codes have the form "<site code>-<number>". "FOREIGN" is an asset of another contract. */
function findAsset(c: GatewayContext) {
  // The comparisons below are case-sensitive, so the code is put in upper case first.
  const code = readQuery(c, 'code').toUpperCase()
  if (code === 'FOREIGN') refuse(403, 'This asset belongs to another contract')
  // The hyphen is part of the match, so a site "AB" does not claim the asset "ABC-12". For a site
  // "AB", the code "AB-12" matches, and cutting off the site code and the hyphen leaves "Room 12".
  const site =
    SITES.find(candidate => code.startsWith(`${candidate.code}-`)) ?? refuse(404, 'This asset is unknown')
  // The first location of the site serves as the building; without one, the name is undefined and
  // drops out of the JSON.
  const building = findLocations(site.id)?.[0]?.name
  return c.json({
    contractId: site.contractId,
    siteId: site.id,
    buildingName: building,
    roomName: `Room ${code.slice(site.code.length + 1)}`,
  })
}

/** Data for the forms of new requests: locations, people, types and scanned codes. */
export const addRequestForms: Area = ({ api, tolv }) => {
  tolv.get('/v1/servicerequests/contacts', signedIn, searchContacts)
  tolv.get('/v1/servicerequests/locations', signedIn, listLocations)
  tolv.get('/v1/servicerequests/validateqrcode', signedIn, validateQrCode)

  api.get('/v2/servicerequest/validateqrcode', signedIn, validateQrCode)
  api.get('/v2/servicerequest/sites', signedIn, c =>
    c.json({ sites: SITES.map(({ id, name }) => ({ id, name })) }),
  )
  api.get('/v2/servicerequest/requesttypes', signedIn, listRequestTypes)
  api.get('/v2/servicerequest/templates', signedIn, listTemplates)
  api.get('/v1/servicerequest/asset', signedIn, findAsset)
}
