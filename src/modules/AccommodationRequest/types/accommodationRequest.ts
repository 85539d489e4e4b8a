export interface AccommodationRequestAttachment {
  /** That of a stored image, or "#" for a file whose content comes along. */
  id: string
  fileName: string
  /** In Base64. */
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
  /** Absent when the request is for the user. */
  affectedPerson?: string
  description?: string
  /** The request at the back office that stands behind this one. */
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
  /** Empty when the request is for the user. */
  guestUserName: string
}

export interface AccommodationRequestCommentPayload {
  serviceRequestId: string
  comment: string
  attachments: AccommodationRequestAttachment[]
}
