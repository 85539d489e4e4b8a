import type { LocationItem } from './location'

/** A stored file has an id, a new one its content in base64. */
export interface ServiceRequestAttachment {
  id: string
  fileName: string
  content?: string
}

/** A request in the list. Dates are ISO 8601 texts in UTC. */
export interface ServiceRequestItem {
  id: string
  referenceNumber: string
  title: string
  displayTitle: string
  currentStatus?: string | null
  createdOn: string
  modifiedOn: string
  isFeedbackSubmitted?: boolean
  /** The id from the answer to the request's creation. */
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
  /** Only set while the server hasn't confirmed the message. */
  id?: string
  description?: string
  createdBy: string
  isCreatedByUser: boolean
  createdOn: string
  attachments?: ServiceRequestAttachment[]
}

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
  /** The URL of a request's page, with the placeholder ":id". */
  consumerAppUrlTemplate: string
}

/** A request that this device has sent and the server doesn't list yet. */
export interface LocalServiceRequest extends CreateServiceRequestArguments, ServiceRequestItem {
  status: string
  currentStatus: string
  correlationId: string
}
