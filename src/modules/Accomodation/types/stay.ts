/** A reservation at a lodge or site. Its dates are in the site's local time, without a time zone. */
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
  /** Such as "CheckOut"; also the text key of the action's name. */
  type: string
  isActive: boolean
  /** The text key of the question for confirmation; empty if there is none. */
  msgCode: string
  msgParams: Record<string, string>
  /** Whether `url` is a web page where the user completes the action, instead of an endpoint to call. */
  isUserRedirected: boolean
  /** May contain the placeholder "{stayId}". */
  url: string
}

export interface DetailedStay extends Stay {
  room: string
  customProperties: Record<string, string>
  action: StayAction[]
}

/** The statuses that are shown to users. */
export const STAY_STATUS = {
  CHECKED_IN: 'CheckedIn',
  CHECKED_OUT: 'CheckedOut',
  CONFIRMED: 'Confirmed',
} as const
