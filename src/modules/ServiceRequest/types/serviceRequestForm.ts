import type { FileAttachment } from '@/components/molecules/Attachments/types'
import type { AffectedPersonOption } from '@/helpers/affectedPerson'
import type { PreferredLocation } from '@/modules/Core/types/coreState'
import type { LocationItem } from './location'

/** A listed location, the account's preferred one, or one typed by hand. */
export type RequestLocation = LocationItem | PreferredLocation | { title: string }

export interface ServiceRequestForm {
  isPreferredLocationCheckboxChecked: boolean
  title: string
  description: string
  roomText: string
  category: string
  additionalFields: { label: string; value: string }[]
  raisedFor: AffectedPersonOption
  templateId: string
  attachments: FileAttachment[]
  phoneNumber: string
  myLocation?: RequestLocation
  /** The site's id. */
  site?: string
  buildingText?: string
  /** Whether the location comes from an asset's code, and can't be changed. */
  isPlaceLocked?: boolean
  /** The asset's code in the page's URL, once it has been looked up. */
  readCode?: string
  /** Whether the request has been sent with this input. */
  isSent?: boolean
}

export const defaultSR: ServiceRequestForm = {
  isPreferredLocationCheckboxChecked: false,
  title: '',
  description: '',
  roomText: '',
  category: '',
  additionalFields: [],
  raisedFor: { value: '', label: '' },
  templateId: '',
  attachments: [],
  phoneNumber: '',
}
