/*
 * Hands the screens of accommodation requests to `checkAccessibility` for the user 'lodger'. The
 * paths with an id use the first coming request of the mocks, so that list must not be empty.
 */
import { comingRequests } from '@/modules/AccommodationRequest/mocks/bodies'
import { checkAccessibility } from '../support/checkAccessibility'

const request = `/accommodation_request/${comingRequests[0]!.id}`

checkAccessibility('lodger', [
  { path: '/accommodation_request', shows: '#0612152' },
  { path: `${request}/details`, shows: 'Timeline' },
  { path: `${request}/comment`, shows: 'Add attachment' },
  {
    path: '/accommodation_request/create-form',
    shows: 'For who is this request?',
    open: async page => {
      // Large enough for the whole form, so that the buttons don't cover any field.
      await page.setViewportSize({ width: 800, height: 1400 })
      await page.getByRole('button', { name: 'Someone else' }).click()
      // Going on without a guest's name brings up the error messages, which are then on screen for
      // the check as well.
      await page.getByRole('button', { name: 'Next' }).click()
    },
    andShows: 'Guest first name is required',
  },
  { path: '/accommodation_request/create-summary', shows: 'The person affected by this request' },
  { path: '/accommodation_request/create-thank-you', shows: 'Thank you' },
  { path: '/accommodation_request/create-failed', shows: 'Oops!' },
])
