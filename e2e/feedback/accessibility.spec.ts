/*
 * Hands the shared accessibility check the feedback form with its sentence completed, the pages
 * for success and failure, and the surveys that the helpdesk account sees instead of the form.
 */
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility('employee', [
  {
    path: '/feedback',
    shows: 'Compliment',
    open: async page => {
      await page.getByRole('button', { name: /Compliment/ }).click()
      await page.getByRole('button', { name: 'Reception' }).click()
    },
    andShows: 'Date of your experience',
  },
  { path: '/feedback/success', shows: 'Your feedback was submitted' },
  { path: '/feedback/failure', shows: 'your feedback was not submitted' },
])

checkAccessibility('helpdesk', [{ path: '/feedback', shows: 'Restaurant' }])
