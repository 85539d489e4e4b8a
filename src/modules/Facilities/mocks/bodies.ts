/*
 * Holds the bodies of the mock answers: a list of twelve facilities and a single one for the
 * details page. Small builders supply the fields that an entry doesn't spell out, and a shared
 * counter numbers the ids. These follow the order of the calls, so a new entry in the middle of
 * the list shifts the ids of those after it, `oneFacility` included.
 */
import type { FacilityDataItem, OpeningHoursEntry } from '../api/api.types'

/**
 * The names must match the keys of `FACILITY_TYPE`, or `getFacilityType` gives `Undefined`; it
 * doesn't look at the ids.
 */
const TYPES = {
  restaurant: { id: '555580000', name: 'Food - Non-retail' },
  shop: { id: '555580001', name: 'Food - Retail' },
  service: { id: '555580002', name: 'Non-food - Non-retail' },
}

/**
 * Several entries share this one array, so sorting it in place would change them all.
 */
const WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday']

/**
 * With the defaults alone a rule has neither times nor the mark for all day, as for "Winter"
 * below; its row then names the weekday without hours.
 */
const hours = (name: string, day: string[], openTime = '', closeTime = '', isOpenAllDay = false) => ({
  name,
  day,
  openTime,
  closeTime,
  isOpenAllDay,
})

/**
 * Writes the number in hexadecimal and pads it to the twelve digits that end a UUID: 1 ends in
 * "000000000001", 12 in "00000000000c".
 */
const createId = (number: number) => `7f3a9c10-52de-4b86-9a41-${number.toString(16).padStart(12, '0')}`

/**
 * Raised before each use, so the first facility has number 1 and `oneFacility`, built after the
 * list, has 13.
 */
let count = 0

/**
 * `details` is spread last and so replaces the defaults, such as the empty `images`.
 */
function facility(
  type: keyof typeof TYPES,
  title: string,
  openingHours: OpeningHoursEntry[],
  details: Partial<FacilityDataItem> = {},
): FacilityDataItem {
  count++
  return {
    id: createId(count),
    title,
    name: `${title} - Halden Group - Riverside`,
    description: '',
    email: '',
    phone: '',
    sequence: 0,
    images: [],
    openingHours,
    facilityType: TYPES[type],
    menuNote: '',
    ...details,
  }
}

/**
 * The offset keeps image ids apart from the low numbers of the facilities: `photo(1)` uses 0x1001.
 */
const photo = (number: number) => ({ images: [createId(0x1000 + number)] })

/**
 * The entries vary on purpose in what they lack: a photo, times, a link or any opening hours.
 * `mockMode.test.ts` expects twelve facilities, four of them with an external link, so adding or
 * removing entries means adapting it.
 */
export const facilities = {
  facilities: [
    facility(
      'restaurant',
      'The Orangery',
      [
        hours('Breakfast', [], '07:30', '10:00'),
        hours('Lunch', ['Friday', 'Tuesday', 'Monday', 'Thursday', 'Wednesday'], '11:30', '14:30'),
      ],
      {
        ...photo(1),
        description: 'Warm dishes, a salad buffet and a terrace towards the river.',
        email: 'orangery@example.com',
        phone: '+33 4 72 55 01 20',
        menuNote: 'Ask the team about allergens.',
      },
    ),
    facility('restaurant', 'Quayside Grill', [hours('Lunch', WEEK, '11:45', '14:00')], {
      ...photo(2),
      description: 'Grilled fish, meat and vegetables, with a view of the quay.',
      phone: '+33 4 72 55 01 21',
      externalUrl: 'https://example.com/quayside-grill',
    }),
    facility('restaurant', 'Garden Kitchen', [hours('Lunch', ['Thursday', 'Monday'], '12:00', '14:00')], {
      ...photo(3),
      description: 'Vegetables from the rooftop garden.',
    }),
    facility('restaurant', 'Night Canteen', [hours('Shifts', [], '', '', true)], {
      description: 'Warm meals around the clock, for all who work late.',
      email: 'canteen@example.com',
    }),
    facility('restaurant', 'Soup Station', [hours('Winter', ['Wednesday'])], {
      description: 'Three soups a day, one of them without meat.',
    }),
    facility('shop', 'Coffee Corner', [hours('Counter', WEEK, '08:00', '16:30', true)], {
      ...photo(4),
      description: 'Coffee from a roastery in town\nFresh cake\nYour own cup is welcome',
      phone: '+33 4 72 55 01 24',
      externalUrl: 'https://example.com/coffee-corner',
    }),
    facility(
      'shop',
      'Bakery Levain',
      [hours('Weekend', ['Sunday', 'Saturday'], '08:00', '12:00'), hours('Week', WEEK, '07:00', '18:00')],
      { description: 'Bread and pastries from the stone oven.' },
    ),
    facility('shop', 'Mini Market', [hours('Self-service', [], '', '', true)], {
      ...photo(5),
      description: 'All that is missing at home, at any time.',
    }),
    facility('shop', 'Juice Bar', [hours('Summer', ['Tuesday', 'Thursday'], '10:00', '15:00')], {
      description: 'Pressed while you wait.',
      externalUrl: 'https://example.com/juice-bar',
    }),
    facility('shop', 'Tea Room', [hours('Afternoon', WEEK, '13:00', '17:00')], {
      description: 'Forty kinds of tea, and a quiet corner.',
    }),
    facility('shop', 'Ice Cream Cart', [hours('Summer', ['Friday'], '12:00', '16:00')], {
      description: 'Find it in the courtyard when the sun shines.',
      externalUrl: 'https://example.com/ice-cream',
    }),
    facility('service', 'Parcel Lockers', [], {
      description: 'Next to the reception. A code opens your locker.',
      email: 'parcels@example.com',
    }),
  ],
}

/**
 * Shares its title with an entry of the list, but has its own id, hours and texts.
 * `mockMode.test.ts` waits for this title as the text of the picture, so the title and the image
 * belong together. The rule for every day stands second here and moves to the top on the page.
 */
export const oneFacility = facility(
  'shop',
  'Coffee Corner',
  [
    hours('Week', ['Monday', 'Tuesday', 'Wednesday', 'Thursday'], '08:30', '19:00'),
    hours('Kiosk', [], '08:30', '23:00'),
  ],
  {
    images: ['sample'],
    description: 'Coffee, tea and fresh cake.',
    email: 'coffee@example.com',
    phone: '+33 4 72 55 01 24',
    menuNote: 'This is a menu note.',
    externalUrl: 'https://example.com/coffee-corner',
  },
)
