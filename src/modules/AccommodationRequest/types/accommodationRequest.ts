export interface AccommodationRequestAttachment {
  /** The id of a stored image, or "#" for a file with its own `content`. */
  id: string
  fileName: string
  /** Base64. */
  content?: string
}

export interface AccommodationRequestComment {
  description: string
  createdBy: string
  isCreatedByUser: boolean
  createdOn: string
  attachments?: AccommodationRequestAttachment[]
}

export interface AccommodationRequestDetails {
  id: string
  referenceNumber: string
  status?: string
  arrivalDateTime?: string
  departureDateTime?: string
  siteName?: string
  phoneNumber?: string
  /** Undefined if the request is for the user. */
  affectedPerson?: string
  description?: string
  /** The id of the corresponding service request at the back office. */
  serviceRequestId?: string
  /** The newest first. */
  comments?: AccommodationRequestComment[]
}

export interface AccommodationSite {
  id: string
  name: string
}

export interface CreateAccommodationRequestPayload {
  siteId: string
  phoneNumber: string
  description: string
  arrivalDateTime: string
  departureDateTime: string
  /** Empty if the request is for the user. */
  guestUserName: string
}

export interface AccommodationRequestCommentPayload {
  serviceRequestId: string
  comment: string
  attachments: AccommodationRequestAttachment[]
}
