/*
 * Lists, shows, creates and comments on the service requests of the signed-in user, with the same
 * handlers behind the tolv and the api routes. Requests are stored with createdAt in milliseconds
 * and with ids for site and location. toListed and toDetails build the client's form on each read,
 * so status, place and names are worked out at that moment. Replies of the helpdesk are stored
 * ahead of time, and toDetails holds them back until they are due.
 */
import { HOUR } from '@/config/constants'
import type {
  CreateServiceRequestArguments,
  ServiceRequestAttachment,
  ServiceRequestDetails,
  ServiceRequestItem,
} from '@/modules/ServiceRequest/types/serviceRequest'
import { COLLEAGUES } from '../data/colleagues.ts'
import { findLocationPath } from '../data/locations.ts'
import { HELPDESK, type GatewayRequest } from '../data/serviceRequests.ts'
import { findSite } from '../data/sites.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readBody, readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { findOwnRequest, listOwnRequests, requestsOf, statusOf } from '../shared/serviceRequests.ts'
import { signedIn } from '../shared/signedIn.ts'
import { storeAttachments } from '../shared/storeAttachments.ts'

/**
 * In milliseconds; added to the time of a comment, it gives the date of the helpdesk's reply.
 */
const ANSWER_AFTER = 30_000

/**
 * Cuts off the milliseconds without rounding: a time of 10:20:30.987Z becomes 10:20:30Z.
 */
const toText = (time: number) => new Date(time).toISOString().replace(/\.\d+Z/, 'Z')

/**
 * modifiedOn takes the time of messages[0]. Without messages, Date.parse gives NaN, which ||
 * replaces by createdAt. With ?? the NaN would stay, and toISOString would throw a RangeError.
 */
const toListed = (request: GatewayRequest): ServiceRequestItem => ({
  id: request.id,
  referenceNumber: request.referenceNumber,
  title: request.title,
  displayTitle: request.title,
  currentStatus: statusOf(request),
  createdOn: toText(request.createdAt),
  modifiedOn: toText(Date.parse(request.messages[0]?.createdOn ?? '') || request.createdAt),
  isFeedbackSubmitted: request.isFeedbackSubmitted ?? false,
  correlationId: request.correlationId,
})

/**
 * Reads the path by position, so findLocationPath has to give building, floor, wing and room in
 * this order. A shorter path leaves the remaining parts undefined, and an entry without a level
 * counts as level 1.
 */
function placeOf({ siteId, locationId }: GatewayRequest) {
  const [building, floor, wing, room] = findLocationPath(siteId, locationId).map(({ id, name, level }) => ({
    id,
    name,
    level: level?.level ?? 1,
  }))
  const site = findSite(siteId)
  return { building, floor, wing, room, site: site && { id: site.id, name: site.name } }
}

function toDetails(c: GatewayContext, request: GatewayRequest): ServiceRequestDetails {
  const { priority, createdAt, description, images, messages, raisedForId } = request
  // If raisedForId matches no colleague, the signed-in user is named as the person the request is
  // for.
  const { contactId, firstName, lastName } =
    COLLEAGUES.find(person => person.contactId === raisedForId) ?? c.var.account
  // The target dates, 4 and 72 hours after createdAt, exist only with a priority, as spreading
  // undefined adds no fields. Messages dated later than now are left out, which is what keeps a
  // reply hidden until its time.
  return {
    ...toListed(request),
    ...placeOf(request),
    description,
    raisedFor: { contactId, firstName, lastName },
    priority,
    ...(priority && {
      targetStartDateDate: toText(createdAt + 4 * HOUR),
      targetEndDateDate: toText(createdAt + 72 * HOUR),
    }),
    images,
    messages: messages.filter(({ createdOn }) => Date.parse(createdOn) <= Date.now()),
  }
}

type NewRequest = CreateServiceRequestArguments & { locationId: string }

async function createRequest(c: GatewayContext) {
  // Just siteId and title are demanded; the other fields may be missing and are passed on as they
  // come.
  const body = await readBody<NewRequest>(c, 'siteId', 'title')
  if (!findSite(body.siteId)) refuse(400, 'This site is unknown')
  const requests = requestsOf(c)
  const correlationId = crypto.randomUUID()
  // The reference number uses the length of the list before the push: with 12 requests stored, the
  // new one becomes SR-20512. The numbers stay unique as long as no request is ever removed from
  // the list.
  requests.push({
    id: crypto.randomUUID(),
    owner: c.var.account.email,
    siteId: body.siteId,
    locationId: body.locationId,
    referenceNumber: `SR-${20_500 + requests.length}`,
    title: body.title,
    description: body.description,
    createdAt: Date.now() + 1000,
    correlationId,
    raisedForId: body.raisedForId,
    images: storeAttachments(body.images),
    messages: [],
  })
  // The client does not learn the new id here. It can recognise the request by the correlationId,
  // which toListed passes on.
  return c.json({ correlationId }, 202)
}

interface NewComment {
  comment: string
  attachments?: ServiceRequestAttachment[]
}

/** The helpdesk's reply appears half a minute later. */
async function addComment(c: GatewayContext, id: string) {
  const { comment, attachments } = await readBody<NewComment>(c, 'comment')
  const { firstName, lastName } = c.var.account
  const now = Date.now()
  // Both messages go to the front, the reply before the comment, which keeps the latest first. For
  // a comment at 10:00:00 the reply is dated 10:00:30, and until then toDetails shows just the
  // comment. An unknown request has to be refused by findOwnRequest, as its result is used
  // unchecked.
  findOwnRequest(c, id).messages.unshift(
    {
      description: 'Thank you, we pass this on to the technician.',
      createdBy: HELPDESK,
      isCreatedByUser: false,
      createdOn: toText(now + ANSWER_AFTER),
    },
    {
      description: comment,
      createdBy: `${firstName} ${lastName}`,
      isCreatedByUser: true,
      createdOn: toText(now),
      attachments: storeAttachments(attachments),
    },
  )
  return c.body(null, 202)
}

/**
 * For browser tests: lists a new request at once, with the given status: {"title": "…", "currentStatus": "Completed"}.
 */
async function steerRequest(c: GatewayContext) {
  const { title, currentStatus } = await readBody<Required<Pick<GatewayRequest, 'title' | 'currentStatus'>>>(
    c,
    'title',
    'currentStatus',
  )
  // createRequest appends, so findLast picks the newest of several requests with the same title.
  // The search covers the requests of all owners, because this call has no signed-in user.
  const request =
    requestsOf(c).findLast(each => each.title === title) ?? refuse(404, 'No request has this title')
  request.currentStatus = currentStatus
  return c.body(null, 204)
}

export const addServiceRequests: Area = ({ api, tolv, pages }) => {
  // Both functions are shared by the two sets of routes, which differ merely in whether the id
  // comes from the path or from the query.
  const list = (c: GatewayContext) => c.json({ serviceRequests: listOwnRequests(c).map(toListed) })
  const read = (c: GatewayContext, id: string) =>
    c.json({ serviceRequest: toDetails(c, findOwnRequest(c, id)) })

  tolv.get('/v1/servicerequests', signedIn, list)
  tolv.post('/v1/servicerequests', signedIn, createRequest)
  tolv.get('/v1/servicerequests/:id', signedIn, c => read(c, c.req.param('id')))
  tolv.put('/v1/servicerequests/:id/comment', signedIn, c => addComment(c, c.req.param('id')))

  api.get('/v2/servicerequest/list', signedIn, list)
  api.post('/v2/servicerequest', signedIn, createRequest)
  api.get('/v2/servicerequest', signedIn, c => read(c, readQuery(c, 'id')))

  pages.post('/service-requests', steerRequest)
}
