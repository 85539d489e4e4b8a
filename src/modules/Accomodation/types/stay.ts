/** A reservation at a lodge or site; its dates are those of the place, without a zone. */
export interface Stay {
  id: string
  reservationNumber: string
  siteId: string
  siteName: string
  arrivalDateLocal: string
  departureDateLocal: string
  status: string
}

export interface StayAction {
  /** "CheckOut" and the like, also the key of its name. */
  type: string
  isActive: boolean
  /** The key of the question that comes first; empty when there is none. */
  msgCode: string
  msgParams: Record<string, string>
  /** Whether the user completes it on a web page, in place of a call by the app. */
  isUserRedirected: boolean
  /** May hold "{stayId}". */
  url: string
}

export interface DetailedStay extends Stay {
  room: string
  customProperties: Record<string, string>
  action: StayAction[]
}

/** The statuses that users are told. */
export const STAY_STATUS = {
  CHECKED_IN: 'CheckedIn',
  CHECKED_OUT: 'CheckedOut',
  CONFIRMED: 'Confirmed',
} as const
