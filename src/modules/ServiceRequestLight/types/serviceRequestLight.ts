import type { FileAttachment } from '@/components/molecules/Attachments/types'
import type { AffectedPersonOption } from '@/helpers/affectedPerson'

interface ServiceRequestLightAttachment {
  fileName: string
  /** The file as a data address. */
  content: string
}

/** A request as the server lists it. */
export interface ServiceRequestLightItem {
  id: string
  /** By which users know it: "SRL-265324786". */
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

/** What users tell of a new request. */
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

export interface CreateServiceRequestLightPayload extends Omit<ServiceRequestLightForm, 'affectedPerson'> {
  siteId: string
  /** The contact id of the person affected. */
  raisedForId: string
  applicationName: string
  serviceHelpdeskEmail: string
  siteLanguageIsoCode: string
}
