/*
 * Generates the list of mock requests by arithmetic on the index, without chance or the current
 * time, so every run gives the same list. Index 0 is the newest request and each further one is
 * half a day older. The lists of problems and places are walked at different speeds to vary the
 * titles.
 */
import { HOUR } from '@/config/constants'
import type { ServiceRequestItem } from '../types/serviceRequest'
import { createId } from './createId'

const AMOUNT = 124
/**
 * Months count from zero in `Date.UTC`, so this is 3 February 2026. The oldest request, 123 half
 * days earlier, dates from 3 December 2025.
 */
const NEWEST = Date.UTC(2026, 1, 3, 8, 12, 40)
const HALF_DAY = 12 * HOUR

const PROBLEMS = [
  'The radiator stays cold',
  'A lamp flickers',
  'The tap drips',
  'The coffee machine shows an error',
  'The door does not close',
  'Please bring two more chairs',
  'The bin is full',
  'The blind is stuck',
  'There are ants near the window',
  'The carpet has a stain',
]
const PLACES = [
  'in room 214',
  'in the lobby',
  'in the canteen',
  'on the third floor',
  'in the north stairwell',
]

/** Indexes in the list, which begins with the newest request. */
const COMPLETED = [17, 42, 80, 111]
/**
 * Has to be one of the completed indexes, or an open request would already have feedback.
 */
const RATED = 42

/**
 * Starts again at the end of the list, so any index from 0 upwards finds an item as long as the
 * list isn't empty.
 */
const pick = <Item>(items: Item[], index: number) => items[index % items.length]!

/** "K4T7B2": letters and digits in turn. */
const createSuffix = (index: number) =>
  [0, 1, 2]
    .map(place => String.fromCodePoint(65 + ((index * 7 + place * 5) % 26)) + ((index * 3 + place) % 10))
    .join('')

/**
 * For index 42 the title is "The tap drips in the north stairwell" (42 % 10 = 2, and 14 % 5 = 4)
 * and the reference number is SR-47751-I6N7S8. The falling number alone keeps the references
 * distinct.
 */
function createItem(index: number): ServiceRequestItem & { isComplaintSubmitted: boolean } {
  const displayTitle = `${pick(PROBLEMS, index)} ${pick(PLACES, Math.floor(index / 3))}`
  const createdOn = NEWEST - index * HALF_DAY
  // Drops the milliseconds: "2026-02-03T08:12:40.000Z" becomes "2026-02-03T08:12:40Z".
  const toText = (time: number) => new Date(time).toISOString().replace('.000Z', 'Z')
  return {
    id: createId(1, AMOUNT - index),
    referenceNumber: `SR-${48_213 - index * 11}-${createSuffix(index)}`,
    title: index % 9 === 8 ? displayTitle : `App - ${displayTitle}`,
    displayTitle,
    currentStatus: COMPLETED.includes(index) ? 'Completed' : 'In Progress',
    createdOn: toText(createdOn),
    modifiedOn: toText(createdOn + (index % 4) * HOUR),
    isFeedbackSubmitted: index === RATED,
    isComplaintSubmitted: false,
    ...(index < 2 && {
      building: { name: 'North Wing', level: 1, id: createId(2, 1) },
      floor: { name: 'Second floor', level: 2, id: createId(2, 2) },
    }),
  }
}

export const serviceRequests = {
  serviceRequests: Array.from({ length: AMOUNT }, (_, index) => createItem(index)),
}
