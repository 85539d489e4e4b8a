/*
 * Runs the shared accessibility check as the lodger on the stays list, a stay's details with the
 * check-out dialog open, and the success page.
 */
import { stay } from '@/modules/Accomodation/mocks/bodies'
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility('lodger', [
  { path: '/accomodation', shows: stay.reservationNumber },
  {
    path: `/accomodation/${stay.id}/details`,
    shows: stay.room,
    open: page => page.getByRole('button', { name: 'Check Out' }).click(),
    andShows: 'Your room key will be deactivated.',
  },
  { path: '/accomodation/success', shows: 'Thank you for your staying!' },
])
