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
  /** The guest's, which is only asked for if the site's requests are all for guests. */
  email?: string
  comment: string
  dateFields: StayDates
}
