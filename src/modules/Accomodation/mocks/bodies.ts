/*
 * Supplies sample stays for the mock answers, built from a table of rows with dates relative to
 * today, so that current, future and past stays remain so.
 */
import { addDays, toIsoDateString } from '@/helpers/dateTime'
import type { DetailedStay, Stay, StayAction } from '../types/stay'

const createId = (number: number) => `d7a20c41-5e93-4c18-8b6f-${String(number).padStart(12, '0')}`
const inDays = (days: number) => `${toIsoDateString(addDays(new Date(), days))}T00:00:00`

type Row = [siteName: string, arrival: number, nights: number, status: string]

/** `arrival` is in days from today. */
const ROWS: Row[] = [
  ['Harbour Court', -2, 5, 'InHouse'],
  ['Harbour Court', 0, 3, 'CheckingIn'],
  ['Pine Lodge', 12, 14, 'Confirmed'],
  ['Observatory Tower', 30, 1, 'Confirmed'],
  ['Pine Lodge', 40, 14, 'Confirmed'],
  ['Harbour Court', 61, 2, 'Confirmed'],
  ['Pine Lodge', 68, 14, 'Confirmed'],
  ['Pine Lodge', -25, 14, 'CheckedOut'],
  ['Harbour Court', -40, 4, 'CheckedOut'],
  ['Observatory Tower', -55, 1, 'CheckedOut'],
  ['Pine Lodge', -80, 14, 'CheckedOut'],
]

/**
 * The second row, for example, gets the reservation number 112153 + 38 = 112191. Equal site names
 * share a site id because it derives from the name's length: "Pine Lodge" gives 110 and "Harbour
 * Court" 113. A new site therefore needs a name of another length.
 */
const list = ROWS.map(([siteName, arrival, nights, status], index): Stay => ({
  id: createId(index + 1),
  reservationNumber: String(112_153 + index * 38),
  siteId: createId(100 + siteName.length),
  siteName,
  arrivalDateLocal: inDays(arrival),
  departureDateLocal: inDays(arrival + nights),
  status,
}))

const question = { lodgeName: list[0]!.siteName, resNumber: list[0]!.reservationNumber }

export const checkOut: StayAction = {
  type: 'CheckOut',
  isActive: true,
  msgCode: 'CheckOut_1',
  msgParams: question,
  isUserRedirected: false,
  url: 'https://gateway.example/tolv-api/v1/stays/{stayId}/checkout',
}

export const stays = { stays: list }
/**
 * The first row with details added, so the list and the details agree.
 */
export const stay: DetailedStay = {
  ...list[0]!,
  room: '02-139',
  customProperties: { shift: 'Night' },
  action: [checkOut],
}
