/*
 * Hands checkAccessibility the news list and two articles, one of them with its reaction button
 * pressed.
 */
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility('employee', [
  { path: '/content', shows: 'The rooftop garden' },
  { path: '/content/news-11/details', shows: 'See the event' },
  {
    path: '/content/news-0/details',
    shows: '40 seats',
    open: page => page.getByRole('button', { name: 'No reaction. React' }).click(),
  },
])
