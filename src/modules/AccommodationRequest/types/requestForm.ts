export interface StayDates {
  arrivalDate: Date
  departureDate: Date
}

export interface AccommodationRequestFormValues {
  /** The site's id. */
  site: string
  isGuestRequest: boolean
  guestFirstName: string
  guestLastName: string
  phoneNumber: string
  /** The guest's; asked for only where every request is for a guest. */
  email?: string
  comment: string
  dateFields: StayDates
}
