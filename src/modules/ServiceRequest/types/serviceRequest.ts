import type { LocationItem } from './location'

/** A picture or file: a stored one has an id, one on its way has its content in Base64. */
export interface ServiceRequestAttachment {
  id: string
  fileName: string
  content?: string
}

/** A request as the list names it. Dates are ISO 8601 texts in UTC. */
export interface ServiceRequestItem {
  id: string
  referenceNumber: string
  title: string
  displayTitle: string
  currentStatus?: string | null
  createdOn: string
  modifiedOn: string
  isFeedbackSubmitted?: boolean
  /** What the answer to its creation called it. */
  correlationId?: string
}

interface LocationPart {
  name: string
  level: number
  id: string
}

interface NamedPlace {
  id: string
  name: string
}

export interface ServiceRequestMessage {
  /** Only a message that the server hasn't confirmed has one. */
  id?: string
  description?: string
  createdBy: string
  isCreatedByUser: boolean
  createdOn: string
  attachments?: ServiceRequestAttachment[]
}

/** Where a request's place is spelled out, from the building down. */
export interface RequestPlace {
  building?: LocationPart
  floor?: LocationPart
  wing?: LocationPart
  room?: LocationPart
  property?: NamedPlace
  site?: NamedPlace
}

export interface ServiceRequestDetails extends ServiceRequestItem, RequestPlace {
  /** Text with HTML character references. */
  description?: string
  raisedFor?: { contactId: string; firstName: string; lastName: string }
  priority?: string
  targetStartDateDate?: string
  targetEndDateDate?: string
  messages?: ServiceRequestMessage[]
  images?: ServiceRequestAttachment[]
}

/** What a user says to raise a request. */
export interface CreateServiceRequestArguments {
  siteId: string
  /** A listed location, or one typed by hand, which has only a title. */
  location?: Partial<LocationItem>
  referenceNumber: string
  title: string
  description: string
  templateId: string
  raisedForId: string
  images: ServiceRequestAttachment[]
  roomText: string
  buildingText?: string
  category: string
  /** The address of a request's page, with ":id" in place of the request's id. */
  consumerAppUrlTemplate: string
}

/** A request that this device sent and the server has not listed yet. */
export interface LocalServiceRequest extends CreateServiceRequestArguments, ServiceRequestItem {
  status: string
  currentStatus: string
  correlationId: string
}
