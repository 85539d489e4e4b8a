/*
 * Runs the accessibility check on the event list, two event pages and both steps of the calendar
 * dialog. The open functions press the buttons that lead to each step.
 */
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility('employee', [
  { path: '/events', shows: 'Yoga at noon' },
  { path: '/events/event-12/details', shows: 'The recovery position' },
  {
    path: '/events/event-2/details',
    shows: 'Mats are there',
    open: page => page.getByRole('button', { name: 'See all dates' }).click(),
    andShows: 'Coming date',
  },
  {
    path: '/events/event-2/details',
    shows: 'Mats are there',
    async open(page) {
      await page.getByRole('button', { name: 'See all dates' }).click()
      // The label of this button goes on with the dates of the event, so only its beginning is
      // matched.
      await page.getByRole('button', { name: /^From/ }).click()
    },
    andShows: 'Add to calendar',
  },
])
