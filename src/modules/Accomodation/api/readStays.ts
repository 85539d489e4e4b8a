/*
 * Turns the server's answers about stays into objects whose gaps are filled from the empty
 * defaults, for the list and for a single stay.
 */
import { fillAll, fillMissing, type Received, type ReceivedItem } from '@/helpers/fillMissing'
import { readItems } from '@/helpers/readItems'
import type { DetailedStay, Stay, StayAction } from '../types/stay'

const EMPTY_STAY: Stay = {
  id: '',
  reservationNumber: '',
  siteId: '',
  siteName: '',
  arrivalDateLocal: '',
  departureDateLocal: '',
  status: '',
}
const NO_DETAILS = { room: '', customProperties: {}, action: [] }
const EMPTY_ACTION: StayAction = {
  type: '',
  isActive: false,
  msgCode: '',
  msgParams: {},
  isUserRedirected: false,
  url: '',
}

interface StaysAnswer {
  stays?: (ReceivedItem<Stay> | null)[] | null
}

export const readStays = (answer: StaysAnswer | null) =>
  readItems(answer?.stays).map(stay => fillMissing(stay, EMPTY_STAY))

export interface ReceivedStay extends Omit<Received<DetailedStay>, 'action'> {
  /** Present, if only as null, when the server sends the stay's details. */
  action?: (Received<StayAction> | null)[] | null
}

export function readStay({ action, ...received }: ReceivedStay): Stay | DetailedStay {
  const stay = fillMissing<Stay>(received, EMPTY_STAY)
  // Only a missing `action` makes a plain Stay. A null one goes on, so the result has the `action`
  // key that isDetailedStay looks for.
  if (action === undefined) return stay
  // The order matters: a room or custom properties in `stay` replace the defaults before them.
  return { ...NO_DETAILS, ...stay, action: fillAll(action, EMPTY_ACTION) }
}
