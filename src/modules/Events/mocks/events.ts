/*
 * Supplies sample events whose dates move with the clock, so that there are coming and past ones
 * on whatever day the mocks are used. `getWorkday` turns distances from today into ISO days, and
 * `event` builds a full record from them, the times and the details. The dates are computed once,
 * when the module loads.
 */
import { addDays, toIsoDateString } from '@/helpers/dateTime'
import type { EventDetailsRecord } from '../types/event'
import { CULTURE, HEALTH, SPORT, VEGETARIAN } from './preferences'

/**
 * `getDay` gives 0 for Sunday and 6 for Saturday, and both leave 0 when divided by 6.
 */
const isWeekend = (date: Date) => date.getDay() % 6 === 0

/** The working day that is so many working days from today. At a weekend, Monday counts as today. */
function getWorkday(distance: number) {
  let day = new Date()
  while (isWeekend(day)) day = addDays(day, 1)
  // Steps through calendar days but counts only working days. From a Friday, distance 1 passes
  // Saturday and Sunday and ends on Monday. On a Sunday, the count starts from Monday, so distance
  // -1 goes back to Friday. With distance 0, the loop doesn't run.
  for (let left = Math.abs(distance); left > 0;) {
    day = addDays(day, Math.sign(distance))
    if (!isWeekend(day)) left--
  }
  return toIsoDateString(day)
}

/**
 * A sample must have an id and a name; the rest falls back on the defaults in `event`.
 */
type Details = Partial<EventDetailsRecord> & Pick<EventDetailsRecord, 'id' | 'name'>

/** `days` are counted in working days from today, so that 5 is a week. The event has the same times on each of them. */
function event(days: number[], [start, end]: [string, string], details: Details): EventDetailsRecord {
  // `days` must ascend: the first and last become the start and end dates, and `findNextEventDate`
  // relies on the order as well.
  const eventDates = days.map(getWorkday)
  // `details` comes last, so it overrides the defaults. The end time is put on the last day even
  // if it is past midnight: for 20:00 to 01:00 on a single day, `endDate` is earlier than
  // `startDate`. `getTimesOn` reads only the time, and `downloadEvent` moves such an end to the
  // next day.
  return {
    description: '',
    location: null,
    startDate: `${eventDates[0]}T${start}:00Z`,
    endDate: `${eventDates.at(-1)}T${end}:00Z`,
    eventDates,
    link: { url: '', text: '' },
    preferences: [],
    images: [],
    isUserInterested: false,
    reactions: { reactions: [], total: 0, me: null },
    markdown: null,
    markdownDecoded: false,
    ...details,
  }
}

/**
 * Each language has its text between its own `lang` tags. The event that uses this sets
 * `markdownDecoded`, without which the markdown isn't shown.
 */
const FIRST_AID = `
[lang:en-GB]## What you learn

- Calling for help, and what to say
- The recovery position
- Using the defibrillator on every floor

The course ends with a **certificate** that is valid for two years.[/lang:en-GB]
[lang:fr-FR]## Ce que vous apprendrez

- Alerter les secours
- La position latérale de sécurité
- Utiliser le défibrillateur présent à chaque étage

Le cours se termine par un **certificat** valable deux ans.[/lang:fr-FR]
`

/** The next event comes first. */
export const events: EventDetailsRecord[] = [
  event([0, 5], ['08:30', '09:30'], {
    id: 'event-1',
    name: 'Breakfast with the site team',
    description: 'Ask what you always wanted to know about the campus.\nThe coffee is on us.',
    location: 'Reception, ground floor',
    preferences: [VEGETARIAN],
  }),
  event([1, 6, 11], ['12:00', '12:45'], {
    id: 'event-2',
    name: 'Yoga at noon',
    description:
      'Forty-five minutes to stretch and breathe between two meetings. For beginners too.\nMats are there, bring a towel. If it rains, we meet in the gym.',
    location: 'Rooftop garden',
    preferences: [HEALTH, SPORT],
    isUserInterested: true,
    reactions: {
      reactions: [
        { type: 'LIKE', count: 12 },
        { type: 'LOVE', count: 5 },
      ],
      total: 17,
      me: null,
    },
  }),
  event([2], ['21:30', '23:00'], {
    id: 'event-4',
    name: 'Stars over the city',
    description: 'Two telescopes, one astronomer, and all of the lights out.',
    location: 'Roof terrace, floor 24',
    preferences: [CULTURE],
  }),
  event([3], ['08:00', '17:30'], {
    id: 'event-7',
    name: 'Bicycle repair day',
    description:
      'Mechanics look after your bicycle while you work.\nBring it in the morning, and fetch it on your way home. You pay for parts alone.',
    location: 'Bicycle shed behind building C',
    preferences: [SPORT],
    reactions: { reactions: [{ type: 'LIKE', count: 8 }], total: 8, me: 'LIKE' },
  }),
  event([4], ['09:00', '16:00'], {
    id: 'event-10',
    name: 'Blood donation',
    description: 'The bus stands in front of the building. It takes 45 minutes, and breakfast is included.',
    location: 'Building A',
    preferences: [HEALTH],
    link: { url: 'https://example.com/blood-donation', text: 'Who can give blood?' },
  }),
  event([7, 8, 9], ['09:00', '12:30'], {
    id: 'event-12',
    name: 'First aid course',
    description: 'Three mornings that may save a life.',
    location: 'Meeting room Saône',
    markdown: FIRST_AID,
    markdownDecoded: true,
    preferences: [HEALTH],
    link: { url: 'https://example.com/first-aid', text: '' },
  }),
  event([10], ['20:00', '01:00'], {
    id: 'event-13',
    name: 'Night of short films',
    description: 'Twelve films, two breaks, one audience prize.',
    preferences: [CULTURE],
  }),
  event([-4], ['18:00', '19:30'], {
    id: 'event-14',
    name: 'Talk: how our buildings save water',
    description: 'With a look at the tanks below the car park.',
    location: 'Auditorium',
    preferences: [CULTURE],
    reactions: { reactions: [{ type: 'INTERESTING', count: 21 }], total: 21, me: null },
  }),
  event([-22, -21, -20], ['10:00', '18:00'], {
    id: 'event-15',
    name: 'Photographs of the river',
    description: 'Forty pictures by colleagues.',
    location: 'Lobby of building B',
    preferences: [CULTURE],
  }),
]
