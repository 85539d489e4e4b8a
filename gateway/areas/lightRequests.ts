/*
 * Lets users create and read light requests, and lets the helpdesk search and export those of a
 * site. All handlers work on one array per context, with the newest created request first. Paging
 * and export both go through `listForHelpdesk`, which checks the role, so their routes need only
 * `signedIn`. Stored requests carry a site id and an owner for filtering, which `toAnswer` removes
 * from the JSON answers.
 */
import { MINUTE } from '@/config/constants'
import type { ServiceRequestLightItem } from '@/modules/ServiceRequestLight/types/serviceRequestLight'
import { COLLEAGUES } from '../data/colleagues.ts'
import { LIGHT_REQUESTS, type GatewayLightRequest } from '../data/lightRequests.ts'
import { findSite } from '../data/sites.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readBody } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'
import { createState } from '../shared/world.ts'

const requestsOf = createState(LIGHT_REQUESTS)

const toAnswer = ({ siteId: _siteId, owner: _owner, ...request }: GatewayLightRequest) => request

/**
 * Any role that ends in `Helpdesk` counts, and an account without roles has no access.
 */
const isHelpdesk = (c: GatewayContext) =>
  c.var.account.roles?.some(role => role.endsWith('Helpdesk')) ?? false

const listOwn = (c: GatewayContext) =>
  requestsOf(c)
    .filter(({ owner }) => owner === c.var.account.email)
    .map(toAnswer)

/**
 * A request of somebody else gets the same 404 as an unknown one, unless the helpdesk asks.
 */
function findRequest(c: GatewayContext, id: string) {
  const request = requestsOf(c).find(each => each.id === id)
  const isVisible = request?.owner === c.var.account.email || isHelpdesk(c)
  return request && isVisible ? toAnswer(request) : refuse(404, 'This request is unknown')
}

type NewRequest = Omit<ServiceRequestLightItem, 'id'> & { siteId: string; raisedForId: string }

async function createRequest(c: GatewayContext) {
  const body = await readBody<NewRequest>(c, 'siteId', 'title', 'phoneNumber', 'description', 'raisedForId')
  const { raisedForId, siteId, title, category, phoneNumber, description, buildingText, roomText } = body
  const site = findSite(siteId) ?? refuse(400, 'This site is unknown')
  // The person affected can differ from the one who signs in. The owner stored below is the
  // signed-in account, so the request appears in that user's own list.
  const person =
    COLLEAGUES.find(({ contactId }) => contactId === raisedForId) ?? refuse(400, 'Nobody has this id')
  // An empty list passes, but one attachment with other content refuses the whole request before
  // anything is stored.
  const isWhole = body.attachments.every(({ content }) => content.startsWith('data:'))
  if (!isWhole) refuse(400, 'An attachment is no data address')
  const requests = requestsOf(c)
  requests.unshift({
    id: crypto.randomUUID(),
    serviceRequestNumber: `SRL-${265_330_000 + requests.length}`,
    createDateTime: new Date().toISOString(),
    affectedPersonFullName: `${person.firstName} ${person.lastName}`,
    siteName: site.name,
    title,
    category,
    phoneNumber,
    description,
    buildingText,
    roomText,
    attachments: body.attachments,
    siteId,
    owner: c.var.account.email,
  })
  return c.json({}, 201)
}

/** The site's requests that match the search term and the period. */
function listForHelpdesk(c: GatewayContext) {
  if (!isHelpdesk(c)) refuse(403, 'Only for the helpdesk')
  // The defaults leave the period open, because the dates are compared as text: `''` sorts before
  // every date and `9999` after those of this era. An end of `2026-03-05` sorts before
  // `2026-03-05T08:00`, so the end needs a time to include that day.
  const { searchTerm = '', startDate = '', endDate = '9999' } = c.req.query()
  return requestsOf(c).filter(request => {
    const { siteId, createDateTime, serviceRequestNumber, title, affectedPersonFullName } = request
    // Number, title and name are searched as one lowercase text. An empty term matches every
    // request.
    const text = [serviceRequestNumber, title, affectedPersonFullName].join(' ').toLowerCase()
    const isInTime = createDateTime >= startDate && createDateTime <= endDate
    return siteId === c.req.param('siteId') && isInTime && text.includes(searchTerm.toLowerCase())
  })
}

function answerPage(c: GatewayContext) {
  const requests = listForHelpdesk(c)
  const pageNumber = Number(c.req.query('pageNumber') ?? 1)
  const pageSize = Number(c.req.query('pageSize') ?? 10)
  // Pages count from 1. With 23 requests and a size of 10, page 2 is `slice(10, 20)` and has a
  // next page, while page 3 holds the last 3 and has none.
  const end = pageNumber * pageSize
  return c.json({
    data: requests.slice(end - pageSize, end).map(toAnswer),
    metadata: { pageSize, pageNumber, hasNextPage: end < requests.length },
  })
}

function exportList(c: GatewayContext) {
  // The offset is positive west of UTC, as in `getTimezoneOffset`, so it is subtracted: with -60,
  // 10:00 UTC becomes 11:00. It has to be a number, because `toISOString` throws on an invalid
  // date.
  const offset = Number(c.req.query('timeZoneOffsetMinutes')) * MINUTE
  const toLine = ({ serviceRequestNumber, title, category, createDateTime }: GatewayLightRequest) => {
    const localTime = new Date(Date.parse(createDateTime) - offset).toISOString().slice(0, 16)
    return [serviceRequestNumber, title, category, localTime].map(text => `"${text}"`).join(',')
  }
  // Exports every match of the same search, without paging.
  return c.text(['Number,Title,Category,Created', ...listForHelpdesk(c).map(toLine)].join('\r\n'))
}

/** Light service requests, for users and for the helpdesk. */
export const addLightRequests: Area = ({ tolv }) => {
  tolv.get('/v1/servicerequestslight', signedIn, c => c.json(listOwn(c)))
  tolv.post('/v1/servicerequestslight', signedIn, createRequest)
  tolv.get('/v1/servicerequestslight/helpdesk/:siteId', signedIn, answerPage)
  tolv.get('/v1/servicerequestslight/helpdesk/:siteId/export', signedIn, exportList)
  tolv.get('/v1/servicerequestslight/:id', signedIn, c => c.json(findRequest(c, c.req.param('id'))))
}
