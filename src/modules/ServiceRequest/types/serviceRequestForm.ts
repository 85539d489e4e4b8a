import type { FileAttachment } from '@/components/molecules/Attachments/types'
import type { AffectedPersonOption } from '@/helpers/affectedPerson'
import type { PreferredLocation } from '@/modules/Core/types/coreState'
import type { LocationItem } from './location'

/** A listed location, the account's preferred one, or one typed by hand. */
export type RequestLocation = LocationItem | PreferredLocation | { title: string }

/** What the user has entered of a request so far. */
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
  /** The place came from an asset's code, and stays. */
  isPlaceLocked?: boolean
  /** The asset's code in the page's address, once it has been read. */
  readCode?: string
  /** The request has arrived as it is here. */
  isSent?: boolean
}

/** The empty form; each road to a request starts from a copy. */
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
