/*
 * Hands the shared accessibility check the facilities list, and then one facility with its details
 * open.
 */
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility('employee', [
  { path: '/facilities', shows: 'The Orangery' },
  {
    path: '/facilities',
    shows: 'The Orangery',
    open: page => page.getByText('The Orangery').click(),
    andShows: 'Opening hours',
  },
])
