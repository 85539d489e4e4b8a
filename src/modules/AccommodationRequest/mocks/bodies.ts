/*
 * Builds the sample data for the mocked answers. Short stories give the arrival in days from today
 * and the length of the stay, and `toRequest` turns them into full requests with ids, dates and
 * default texts. This happens once, when the module is loaded, so the dates stay in the future or
 * the past whatever the day. The requests are then split into coming and past ones.
 */
import { addDays } from '@/helpers/dateTime'
import type {
  AccommodationRequestComment,
  AccommodationRequestDetails,
  AccommodationSite,
} from '../types/accommodationRequest'

/**
 * Pads the number to 12 digits: kind 1 and number 3 give "c3d81f01-4b7e-4f62-9a1d-000000000003".
 * The kind must be a single digit to keep the shape of a UUID.
 */
const createId = (kind: number, number: number) =>
  `c3d81f0${kind}-4b7e-4f62-9a1d-${String(number).padStart(12, '0')}`

/**
 * The hour is local time, but the returned text is in UTC. Negative days lie in the past.
 */
function inDays(days: number, hour: number) {
  const date = addDays(new Date(), days)
  date.setHours(hour, 0, 0, 0)
  return date.toISOString()
}

interface Story extends Partial<AccommodationRequestDetails> {
  /** Days from today. */
  arrival: number
  /**
   * Added to `arrival` for the departure: an arrival in 2 days for 3 nights ends in 5 days.
   */
  nights: number
  /** The staff's comments, the newest first. */
  answers?: string[]
}

const HARBOUR = 'Harbour Court'
const TOWER = 'Observatory Tower'

/**
 * The first story is also the single `request` used for the details, so it has a description of
 * two lines and two answers. The statuses are written as the server's, before `statusMap` is
 * applied, and one is undefined to show a request without a status.
 */
const STORIES: Story[] = [
  {
    arrival: 2,
    nights: 3,
    siteName: HARBOUR,
    status: 'In Progress',
    description: 'A quiet room, please.\nI arrive with the last train.',
    answers: ['Your room is on the third floor, away from the street.', 'Thank you, we look for a room.'],
  },
  { arrival: 6, nights: 1, siteName: TOWER, status: 'Pending', affectedPerson: 'Amina Duval' },
  { arrival: 9, nights: 14, siteName: HARBOUR, status: 'Completed', answers: ['The room is yours.'] },
  {
    arrival: 21,
    nights: 2,
    siteName: TOWER,
    status: 'Refused',
    answers: ['All rooms are taken by the conference.'],
  },
  { arrival: 40, nights: 5, siteName: HARBOUR, status: undefined },
  { arrival: -12, nights: 4, siteName: HARBOUR, status: 'Completed' },
  { arrival: -33, nights: 1, siteName: TOWER, status: 'Completed', affectedPerson: 'Jonas Weber' },
  { arrival: -48, nights: 7, siteName: HARBOUR, status: 'Refused' },
  { arrival: -90, nights: 2, siteName: TOWER, status: 'Completed' },
]

/**
 * The first answer is dated yesterday and each further one a day earlier, which keeps the newest
 * first.
 */
const toComment = (description: string, index: number): AccommodationRequestComment => ({
  description,
  createdBy: 'Quorvel reception',
  isCreatedByUser: false,
  createdOn: inDays(-1 - index, 11),
})

/**
 * A story's own fields come after the defaults and replace them. The comments come last and are
 * undefined for a story without answers. The reference numbers go up by 7: "#0612152", "#0612159"
 * and so on.
 */
function toRequest({ arrival, nights, answers, ...details }: Story, index: number) {
  const request: AccommodationRequestDetails = {
    id: createId(1, index + 1),
    serviceRequestId: createId(2, index + 1),
    referenceNumber: `#06121${String(52 + index * 7)}`,
    phoneNumber: '+33123456789',
    description: 'One room for one person.',
    arrivalDateTime: inDays(arrival, 18),
    departureDateTime: inDays(arrival + nights, 10),
    ...details,
    comments: answers?.map(toComment),
  }
  return request
}

const requests = STORIES.map(toRequest)

/**
 * `arrival` is not copied into the request, so it is looked up in the story at the same index.
 * This holds as long as `requests` has the order of `STORIES`. An arrival today would count as
 * past.
 */
export const comingRequests = requests.filter((_, index) => STORIES[index]!.arrival > 0)
export const pastRequests = requests.filter((_, index) => STORIES[index]!.arrival <= 0)
export const request = requests[0]!

export const accommodationSites: AccommodationSite[] = [
  { id: '8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c13', name: HARBOUR },
  { id: '8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c03', name: 'Riverside House' },
]
