/*
 * Serves audits to users and lets the office change their invites. The invites of a context are
 * one shared array: `createInvite` appends to it, `answerInvite` completes an entry, and the
 * office and patch handlers alter entries in place. Locations, streams, audits and assets are
 * fixed lists that invites are built from. An invite starts as open, and only an open one accepts
 * responses through the respond route.
 */
import { getPayload } from '@/helpers/base64'
import { QuestionTypes } from '@/modules/Audits/components/QuestionComponent/QuestionComponent.types'
import { assets, auditInvites, audits, locations, streams, toSurvey } from '@/modules/Audits/mocks/bodies'
import {
  AuditStatus,
  type AuditInvite,
  type AuditQuestionResponse,
  type AuditSurveyResponse,
  type CreateAndRespondAuditRequest,
  type CreateAuditRequest,
  type InviteChange,
} from '@/modules/Audits/types/Audits'
import { storePicture } from '../data/pictures.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readBody } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'
import { createState } from '../shared/world.ts'

const invitesOf = createState<AuditInvite[]>(auditInvites)

const findInvite = (c: GatewayContext, id: string) =>
  invitesOf(c).find(invite => invite.id === id) ?? refuse(404, 'This invite is unknown')

/**
 * Gives 404 for an unknown invite, through `findInvite`, and 409 for one in any state but open.
 */
function findOpenInvite(c: GatewayContext, id: string) {
  const invite = findInvite(c, id)
  return invite.state === AuditStatus.OPEN ? invite : refuse(409, 'This invite is closed')
}

/**
 * Ids of the questions with several choices, collected once from all audits. `storeAnswer` needs
 * them because it decides by the question id alone whether a string has to be parsed.
 */
const multipleChoices = new Set(
  audits
    .flatMap(({ questions }) => questions)
    .filter(({ questionType }) => questionType === QuestionTypes.MultiChoice)
    .map(({ id }) => id),
)

/** Answers with several choices are sent as JSON in a string, but returned as an array. */
const storeAnswer = ({ questionId, response }: AuditQuestionResponse) =>
  typeof response === 'string' && multipleChoices.has(questionId)
    ? (JSON.parse(response) as string[])
    : response

/** Attachments are stored, and returned without their content. */
const storeResponses = (responses: AuditQuestionResponse[]) =>
  responses.map(answer => ({
    ...answer,
    id: crypto.randomUUID(),
    response: storeAnswer(answer),
    attachments: answer.attachments?.map(({ documentBody = '', mimeType = '', ...file }) => ({
      ...file,
      mimeType,
      id: storePicture(mimeType, getPayload(documentBody)),
    })),
  }))

/**
 * Completes the invite in place and overwrites an earlier response. It doesn't check the state, so
 * callers have to pass an open invite. The submit date is the day in UTC:
 * `2026-03-05T23:30:00.000Z` becomes `2026-03-05`.
 */
function answerInvite(invite: AuditInvite, responses: AuditQuestionResponse[]) {
  invite.state = AuditStatus.COMPLETED
  invite.response = {
    submitDate: new Date().toISOString().slice(0, 10),
    responses: storeResponses(responses),
  }
}

/**
 * The audit and the location must exist, because their names are copied into the invite. The
 * asset's id and name are taken from the request as they are.
 */
function createInvite(c: GatewayContext, request: CreateAuditRequest) {
  const audit = audits.find(({ id }) => id === request.auditId) ?? refuse(400, 'This audit is unknown')
  const location =
    locations.find(({ id }) => id === request.locationId) ?? refuse(400, 'This location is unknown')
  // The work order number counts the invites before this one is added: with 12 invites it is
  // `WO-04812`.
  const invite: AuditInvite = {
    id: crypto.randomUUID(),
    auditId: audit.id,
    auditName: audit.name,
    auditStreamType: audit.auditStreamName,
    workOrderId: crypto.randomUUID(),
    workOrderNumber: `WO-0${4800 + invitesOf(c).length}`,
    workOrderLocation: location.name,
    locationId: location.id,
    assetId: request.assetId,
    assetName: request.assetName,
    dueDate: request.dueDate,
    state: AuditStatus.OPEN,
  }
  invitesOf(c).push(invite)
  return invite
}

/** What the office does: it cancels an audit or, without a state, removes it from the user's list. */
async function changeAtOffice(c: GatewayContext) {
  const { id, state } = await readBody<Pick<AuditInvite, 'id'> & Partial<AuditInvite>>(c, 'id')
  const invite = findInvite(c, id)
  // The splice changes the shared array itself, so the invite is also gone for later calls on this
  // state.
  if (state === undefined) invitesOf(c).splice(invitesOf(c).indexOf(invite), 1)
  else invite.state = state
  return c.body(null, 204)
}

const readCreation = <Body extends CreateAuditRequest>(c: GatewayContext) =>
  readBody<Body>(c, 'locationId', 'auditId', 'dueDate')

/**
 * Both parts of the body are optional, and a part that is absent leaves its fields alone. A
 * completed invite is refused before anything is written, so it never changes halfway.
 */
async function changeInvite(c: GatewayContext, id: string) {
  const { state, location } = await readBody<InviteChange>(c)
  const invite = findInvite(c, id)
  if (invite.state === AuditStatus.COMPLETED) refuse(409, 'This invite is closed')
  if (state !== undefined) invite.state = state
  if (location) {
    // The work order id is left out of the copy, so the invite keeps its own while the other
    // location fields replace the old ones.
    const { workOrderId: _workOrderId, ...place } = location
    Object.assign(invite, place)
  }
  return c.body(null, 204)
}

/** The list only contains the responses if the client asks for them. */
export const addAudits: Area = ({ api, pages }) => {
  pages.post('/audits', changeAtOffice)
  // Covers the deeper paths, whose routes below don't name `signedIn`. The two routes on the bare
  // path pass it themselves.
  api.use('/v1/auditinvites/*', signedIn)
  // The short form also drops `auditId`. The rest pattern creates new objects, so the stored
  // invites keep both fields.
  api.get('/v1/auditinvites', signedIn, c =>
    c.json(
      c.req.query('includeResponses')
        ? invitesOf(c)
        : invitesOf(c).map(({ response: _response, auditId: _auditId, ...invite }) => invite),
    ),
  )
  // This route and the other fixed names have to precede `:id`, or `locations` would be looked up
  // as an invite.
  api.get('/v1/auditinvites/locations', c => c.json(locations))
  api.get('/v1/auditinvites/streams', c => c.json(streams))
  api.get('/v1/auditinvites/audits', c => {
    const streamId = c.req.query('auditStreamId')
    // Without a stream id, all audits are returned; the assets below treat a missing location the
    // same way.
    return c.json(audits.filter(audit => !streamId || audit.auditStreamId === streamId))
  })
  api.get('/v1/auditinvites/assets', c => {
    const locationId = c.req.query('locationId')
    return c.json(assets.filter(asset => !locationId || asset.locationId === locationId))
  })
  api.get('/v1/auditinvites/:id', c => c.json(toSurvey(findInvite(c, c.req.param('id')))))
  api.patch('/v1/auditinvites/:id', c => changeInvite(c, c.req.param('id')))

  api.post('/v1/auditinvites', signedIn, async c => {
    const { inviteId, responses } = await readBody<AuditSurveyResponse>(c, 'inviteId', 'responses')
    answerInvite(findOpenInvite(c, inviteId), responses)
    return c.body(null, 204)
  })
  api.post('/v1/auditinvites/auditinvite', async c =>
    c.json({ id: createInvite(c, await readCreation(c)).id }),
  )
  api.post('/v1/auditinvites/auditinvitewithresponse', async c => {
    const request = await readCreation<CreateAndRespondAuditRequest>(c)
    // `createInvite` returns the same object that it put in the list, so answering it here also
    // completes the stored invite. It was just created as open, so `findOpenInvite` isn't needed.
    const invite = createInvite(c, request)
    answerInvite(invite, request.responses)
    return c.json({ id: invite.id })
  })
}
