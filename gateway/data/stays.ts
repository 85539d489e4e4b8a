import { checkOut, stay, stays } from '@/modules/Accomodation/mocks/bodies'
import type { DetailedStay, Stay, StayAction } from '@/modules/Accomodation/types/stay'

const [, arriving, ...others] = stays.stays

/** The user checks in on a web page. */
const checkIn: StayAction = {
  ...checkOut,
  type: 'CheckIn',
  msgCode: '',
  msgParams: {},
  isUserRedirected: true,
}

/** The user is at the first stay, and arrives at the second one today. The others have no details. */
export const STAYS: (Stay | DetailedStay)[] = [
  stay,
  { ...arriving!, room: '', customProperties: { shift: 'Day' }, action: [checkIn] },
  ...others,
]
