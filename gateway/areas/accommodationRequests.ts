/*
 * Serves the accommodation routes: listing, creating, reading and commenting on requests, plus a
 * fixed list of sites. The handlers share the array that `requestsOf` gives for the context and
 * change it in place, so a later read of that state shows the new request or comment. Both writes
 * answer 202 without a body, so a client has to read again to see the result.
 */
import type {
  AccommodationRequestCommentPayload,
  CreateAccommodationRequestPayload,
} from '@/modules/AccommodationRequest/types/accommodationRequest'
import { ACCOMMODATION_REQUESTS, ACCOMMODATION_SITES } from '../data/accommodation.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readBody, readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'
import { storeAttachments } from '../shared/storeAttachments.ts'
import { createState } from '../shared/world.ts'

const requestsOf = createState(ACCOMMODATION_REQUESTS)

const findRequest = (c: GatewayContext, id: string) =>
  requestsOf(c).find(request => request.id === id) ?? refuse(404, 'This request is unknown')

function listRequests(c: GatewayContext) {
  const isFuture = readQuery(c, 'filtertype') === 'future'
  // `>` binds tighter than `===`, so this compares "is later than now" with the requested side. A
  // missing arrival parses to NaN, which is never later, so such a request is listed as past.
  return requestsOf(c).filter(
    ({ arrivalDateTime = '' }) => Date.parse(arrivalDateTime) > Date.now() === isFuture,
  )
}

async function createRequest(c: GatewayContext) {
  const body = await readBody<CreateAccommodationRequestPayload>(
    c,
    'siteId',
    'arrivalDateTime',
    'departureDateTime',
  )
  const { siteId, guestUserName, ...stay } = body
  const site = ACCOMMODATION_SITES.find(({ id }) => id === siteId) ?? refuse(400, 'This site has no rooms')
  const requests = requestsOf(c)
  // `stay` is spread first, so the generated id, number and status win over fields of the same
  // name in the body. The length is read before the insertion: with 4 requests, the new one gets
  // `#061304`.
  requests.unshift({
    ...stay,
    id: crypto.randomUUID(),
    serviceRequestId: crypto.randomUUID(),
    referenceNumber: `#06130${String(requests.length)}`,
    status: 'Pending',
    siteName: site.name,
    affectedPerson: guestUserName || undefined,
  })
  return c.body(null, 202)
}

async function addComment(c: GatewayContext, id: string) {
  const body = await readBody<AccommodationRequestCommentPayload>(c, 'serviceRequestId', 'comment')
  const request = findRequest(c, id)
  const { firstName, lastName } = c.var.account
  const comment = {
    description: body.comment,
    createdBy: `${firstName} ${lastName}`,
    isCreatedByUser: true,
    createdOn: new Date().toISOString(),
    attachments: storeAttachments(body.attachments),
  }
  request.comments = [comment, ...(request.comments ?? [])]
  return c.body(null, 202)
}

export const addAccommodationRequests: Area = ({ tolv }) => {
  tolv.get('/v1/accommodationrequests', signedIn, c => c.json(listRequests(c)))
  tolv.post('/v1/accommodationrequests', signedIn, createRequest)
  // Has to come before the `:id` route, or `sites` would be looked up as a request id.
  tolv.get('/v1/accommodationrequests/sites', signedIn, c => c.json(ACCOMMODATION_SITES))
  tolv.get('/v1/accommodationrequests/:id', signedIn, c => c.json(findRequest(c, c.req.param('id'))))
  tolv.put('/v1/accommodationrequests/:id/comment', signedIn, c => addComment(c, c.req.param('id')))
}
