export const AuditStatus = { OPEN: 0, COMPLETED: 1, CANCELLED: 2 } as const
export type AuditStatus = (typeof AuditStatus)[keyof typeof AuditStatus]

export interface AuditAttachment {
  /** Only set for files that the server has stored. */
  id?: string
  name: string
  /** Missing for some stored files, which then can't be displayed. */
  mimeType?: string
  /** The file as a data URL. Files from the server come without it. */
  documentBody?: string
  size: number
}

export interface AuditQuestionResponse {
  questionId: string
  /** Ticked choices are sent as the JSON text of a list, but received as a list. */
  response?: string | string[]
  additionalComment?: string
  attachments?: AuditAttachment[]
  order?: number
}

export interface AuditQuestion {
  id: string
  text: string
  /** One of `QuestionTypes`, or a kind that this client doesn't know yet. */
  questionType: number
  choices: string[]
  order: number
  isRequired?: boolean
  isCommentRequired?: boolean
  isPhotoRequired?: boolean
  minimumRating?: number
  maximumRating?: number
}

interface SubmittedAuditResponse {
  submitDate?: string
  responses: AuditQuestionResponse[]
}

/** The location and the asset that are audited. */
interface AuditPlace {
  locationId?: string
  assetId?: string | null
  assetName?: string | null
}

export interface AuditInvite extends AuditPlace {
  id: string
  auditId?: string
  auditName: string
  auditStreamType?: string | null
  workOrderId?: string | null
  workOrderNumber?: string | null
  workOrderLocation?: string | null
  /** Empty if the server's date is missing or invalid. */
  dueDate: string
  state: AuditStatus
  response?: SubmittedAuditResponse | null
  /** Whether the device has a change that the server has not received yet. */
  isUnsynchronised?: boolean
  /** Whether the device has an answer of the user's own, half-filled or not, that the server has not received. */
  hasOwnAnswer?: boolean
}

/** An invite together with the questions of its audit. */
export interface AuditSurvey extends AuditPlace {
  inviteId: string
  auditId: string
  auditName: string
  auditStream?: string | null
  workOrderId?: string | null
  workOrderNumber?: string | null
  /** As they were when the user began to answer them. */
  questions: AuditQuestion[]
  /** As they are now: the office may have changed them since. */
  newestQuestions?: AuditQuestion[]
  state: AuditStatus
  response?: SubmittedAuditResponse | null
  /** The user's own answer, if a colleague has answered first or the audit has been cancelled. */
  unsentAnswer?: AuditSurveyResponse
  /** What the server has refused, and is up to the user again. */
  refused?: WorkKind
  /** Whether the server doesn't have the audit any more. */
  isRemoved?: boolean
}

/** What waits on the device until the server has taken it. */
export type WorkKind = 'new audit' | 'answer' | 'cancellation' | 'new location'

export interface AuditSurveyResponse {
  responseDate: string
  workOrderId?: string | null
  auditId: string
  inviteId: string
  auditName: string
  responses: AuditQuestionResponse[]
}

/** A questionnaire from which users can create audits. */
export interface Audit {
  id: string
  name: string
  auditStreamId: string
  auditStreamName: string
  questions: AuditQuestion[]
}

export interface AuditStream {
  id: string
  name: string
}

export interface AuditLocation {
  id: string
  name: string
}

export interface AuditAsset {
  id: string
  name: string
  masterAssetName?: string | null
  locationId: string
  assetLevel?: string
}

export interface AuditInviteLocation {
  workOrderId?: string | null
  locationId: string
  workOrderLocation?: string
  assetId: string
  assetName: string
}

/** If the audit was moved before it was sent, it also has the members of `AuditInviteLocation`. */
export interface CreateAuditRequest extends Partial<AuditInviteLocation> {
  locationId: string
  auditId: string
  isJointAudit: boolean
  jointAuditParticipants?: string
  dueDate: string
}

/** Creates an audit together with its answer. */
export interface CreateAndRespondAuditRequest extends CreateAuditRequest {
  auditName: string
  responses: AuditQuestionResponse[]
}

export interface InviteChange {
  state?: AuditStatus
  location?: AuditInviteLocation
}

export interface UpdateAuditInviteStateRequest extends InviteChange {
  id: string
}
