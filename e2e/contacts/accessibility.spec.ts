/*
 * Runs the accessibility check on the contact list, the message form and its two outcomes.
 */
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility('employee', [
  { path: '/contacts', shows: 'Reception' },
  { path: '/contacts/form?subject=Post%20room', shows: 'Subject' },
  { path: '/contacts/success', shows: 'Your message was submitted.' },
  { path: '/contacts/failure', shows: 'your message was not submitted' },
])
