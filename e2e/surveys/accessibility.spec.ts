/*
 * Passes three survey pages, each with a text that it shows, to `checkAccessibility` for the
 * 'employee'.
 */
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility('employee', [
  { path: '/surveys', shows: 'How do you like your workplace?' },
  { path: '/surveys/survey-3', shows: 'How long did you wait?' },
  { path: '/surveys/success', shows: 'Thanks for completing this survey' },
])
