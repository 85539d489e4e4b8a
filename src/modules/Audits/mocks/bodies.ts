/*
 * Builds mock locations, assets, invites and surveys around the mock audits. Invites are created
 * first and copy the names and ids of their audit and location; `toSurvey` then derives a survey
 * from an invite and looks up its questions by the audit's id. Ids are fixed, but dates are
 * counted from the moment this module loads, so due and overdue invites stay that way whenever the
 * mocks are used.
 */
import { DAY } from '@/config/constants'
import { AuditStatus, type Audit, type AuditAsset, type AuditInvite, type AuditSurvey } from '../types/Audits'
import { audits, CLEANING_ROUND, makeId, streams } from './audits'

export { audits, streams }

/**
 * Replaces the milliseconds and the Z with a numeric offset: a time of 03:04:05.678Z becomes
 * 03:04:05+00:00.
 */
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString().replace(/\.\d+Z$/, '+00:00')

export const locations = ['Écluse, ground floor', 'Confluence, floor 2', 'Forge, cellar', 'Café du quai'].map(
  (name, index) => ({ id: makeId(3, index), name }),
)

/**
 * The place is a position in `locations`; one beyond its end would throw here.
 */
const createAsset = (index: number, name: string, place: number): AuditAsset => ({
  id: makeId(4, index),
  name,
  locationId: locations[place]!.id,
})

export const assets = [
  createAsset(0, 'Washroom 0.12', 0),
  createAsset(1, 'Washroom 0.14', 0),
  createAsset(2, 'Boiler', 2),
  createAsset(3, 'Dishwasher', 3),
]

/**
 * The index determines the ids, the work order's number and, by its remainder, the location. Index
 * 5 gives 'WO-04716' and, as 5 % 4 is 1, the second location. The details come last and may
 * replace any of these.
 */
function createInvite(
  index: number,
  audit: Audit,
  dueIn: number,
  details: Partial<AuditInvite> = {},
): AuditInvite {
  const location = locations[index % locations.length]!
  return {
    id: makeId(5, index),
    auditId: audit.id,
    auditName: audit.name,
    auditStreamType: audit.auditStreamName,
    workOrderId: makeId(6, index),
    workOrderNumber: `WO-0${4711 + index}`,
    workOrderLocation: location.name,
    locationId: location.id,
    dueDate: inDays(dueIn),
    state: AuditStatus.OPEN,
    ...details,
  }
}

/**
 * Taken by position, so the order of `audits` matters. The first is skipped because it is imported
 * by name.
 */
const [, fireSafety, kitchen, largeRound, soundLevel] = audits as [Audit, Audit, Audit, Audit, Audit]

/**
 * The question type is the index into the list of answers, whose first entry is only a filler:
 * type 2 gets the two choices and type 5 gets '4'. The order serves as the number in the
 * response's id, which works because no two questions of this audit share an order.
 */
const cleaningAnswer = {
  submitDate: inDays(-1).slice(0, 10),
  responses: CLEANING_ROUND.questions.map(({ id, questionType, order }) => ({
    id: makeId(7, order),
    questionId: id,
    response: [undefined, 'Yes', ['Soap', 'Paper towels'], 'The night shift', 'The tap drips.', '4'][
      questionType
    ],
    additionalComment: questionType === 1 ? 'Dry since noon' : undefined,
    order,
  })),
}

/**
 * The third argument counts days from now, so the third invite is open but overdue. Only the
 * completed one carries a response.
 */
export const auditInvites: AuditInvite[] = [
  createInvite(0, CLEANING_ROUND, 1),
  createInvite(1, fireSafety, 2, { assetId: null, assetName: 'Staircase B' }),
  createInvite(2, largeRound, -3),
  createInvite(3, kitchen, 4, { auditStreamType: null }),
  createInvite(4, soundLevel, 9),
  createInvite(5, CLEANING_ROUND, -2, { state: AuditStatus.COMPLETED, response: cleaningAnswer }),
  createInvite(6, kitchen, -6, { state: AuditStatus.CANCELLED }),
]

/**
 * An audit id that isn't among the mocks gives a survey without questions.
 */
export function toSurvey(invite: AuditInvite): AuditSurvey {
  const { id, auditId, auditName, auditStreamType, workOrderId, workOrderNumber, state, response } = invite
  const { locationId, assetId, assetName } = invite
  return {
    inviteId: id,
    auditId: auditId!,
    auditName,
    auditStream: auditStreamType,
    workOrderId,
    workOrderNumber,
    locationId,
    assetId,
    assetName,
    questions: audits.find(audit => audit.id === auditId)?.questions ?? [],
    state,
    response,
  }
}

export const auditSurvey = toSurvey(auditInvites[0]!)
/**
 * Has the same id as the invite of `auditSurvey`, so that the two fit together.
 */
export const createdAudit = { id: auditInvites[0]!.id }
