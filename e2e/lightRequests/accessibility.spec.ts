/*
 * Hands checkAccessibility the pages for light service requests to visit as 'helpdesk', each with
 * a text that shows it has loaded.
 */
import { requests } from '@/modules/ServiceRequestLight/mocks/bodies'
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility('helpdesk', [
  { path: '/light_service_request', shows: 'Request Service' },
  { path: `/light_service_request/${requests[0]!.id}/details`, shows: 'Created on' },
  {
    path: '/light_service_request/create',
    shows: 'Request category',
    open: async page => {
      // Large enough for the whole form, so that the buttons don't cover any field.
      await page.setViewportSize({ width: 800, height: 1400 })
      // Next is pressed on an empty form to bring up its messages. With `force`, Playwright
      // doesn't wait for the button to be enabled.
      await page.getByRole('button', { name: 'Next' }).click({ force: true })
    },
    andShows: 'Phone number is required',
  },
  { path: '/light_service_request/summary', shows: 'The person affected by this request' },
  { path: '/light_service_request/tutorials', shows: 'This is your workplace support hub' },
  { path: '/light_service_request_helpdesk', shows: 'Coffee on the carpet' },
])
