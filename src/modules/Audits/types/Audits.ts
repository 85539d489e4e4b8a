export const AuditStatus = { OPEN: 0, COMPLETED: 1, CANCELLED: 2 } as const
export type AuditStatus = (typeof AuditStatus)[keyof typeof AuditStatus]

export interface AuditAttachment {
  /** Only of a file that the server has stored. */
  id?: string
  name: string
  /** The server leaves it out of some stored files, which can't be shown then. */
  mimeType?: string
  /** The whole file as a data address; stored files come without it. */
  documentBody?: string
  size: number
}

export interface AuditQuestionResponse {
  questionId: string
  /** Ticked choices are sent as the JSON text of their list, and come back as a list. */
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

/** Where an invite is answered, and on what. */
interface AuditPlace {
  locationId?: string
  assetId?: string | null
  assetName?: string | null
}

/** An audit that the user is to answer, as the list has it. */
export interface AuditInvite extends AuditPlace {
  id: string
  auditId?: string
  auditName: string
  auditStreamType?: string | null
  workOrderId?: string | null
  workOrderNumber?: string | null
  workOrderLocation?: string | null
  /** Empty when the server names no date that can be read. */
  dueDate: string
  state: AuditStatus
  response?: SubmittedAuditResponse | null
  /** The device holds a change of it that the server hasn't got yet. */
  isUnsynchronised?: boolean
}

/** An invite together with the questions of its audit. */
export interface AuditSurvey extends AuditPlace {
  inviteId: string
  auditId: string
  auditName: string
  auditStream?: string | null
  workOrderId?: string | null
  workOrderNumber?: string | null
  questions: AuditQuestion[]
  state: AuditStatus
  response?: SubmittedAuditResponse | null
  /** The user's own answer, which came after that of a colleague or after a cancel. */
  unsentAnswer?: AuditSurveyResponse
}

export interface AuditSurveyResponse {
  responseDate: string
  workOrderId?: string | null
  auditId: string
  inviteId: string
  auditName: string
  responses: AuditQuestionResponse[]
}

/** A questionnaire of which users can create audits. */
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

/** An audit created before it was sent also carries what its move to another location has added. */
export interface CreateAuditRequest extends Partial<AuditInviteLocation> {
  locationId: string
  auditId: string
  isJointAudit: boolean
  jointAuditParticipants?: string
  dueDate: string
}

/** Creates an audit that was answered before the server knew of it. */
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
