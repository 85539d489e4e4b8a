/*
 * Describes a request in its three shapes: as it is received, as it is typed in and as it is sent.
 */
import type { FileAttachment } from '@/components/molecules/Attachments/types'
import type { AffectedPersonOption } from '@/helpers/affectedPerson'

interface ServiceRequestLightAttachment {
  fileName: string
  /** The file as a data URL. */
  content: string
}

/**
 * Here the affected person is just a name and the category a plain string, which may be empty.
 */
export interface ServiceRequestLightItem {
  id: string
  /** The number that users see: "SRL-265324786". */
  serviceRequestNumber: string
  title: string
  category: string
  createDateTime: string
  affectedPersonFullName: string
  phoneNumber: string
  siteName: string
  buildingText: string
  roomText: string
  description: string
  attachments: ServiceRequestLightAttachment[]
}

/**
 * The affected person is an option with a value and a label; useSubmitRequest sends the value
 * alone.
 */
export interface ServiceRequestLightForm {
  title: string
  category: string
  affectedPerson: AffectedPersonOption
  phoneNumber: string
  buildingText: string
  roomText: string
  description: string
  attachments: FileAttachment[]
}

/**
 * Built on the form, so a field added there must be sent as well.
 */
export interface CreateServiceRequestLightPayload extends Omit<ServiceRequestLightForm, 'affectedPerson'> {
  siteId: string
  /** The contact id of the affected person. */
  raisedForId: string
  applicationName: string
  serviceHelpdeskEmail: string
  siteLanguageIsoCode: string
}
