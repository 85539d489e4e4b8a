/*
 * Runs the shared accessibility check over the access and account pages, one list for each kind of
 * visitor. Every entry pairs a path with a text that belongs to that page, so a path and its text
 * have to change together.
 */
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility(null, [
  { path: '/access/login', shows: 'Email address' },
  { path: '/access/password_forgotten', shows: 'Please provide the email address' },
  { path: '/access/password_reset/1', shows: 'At least 1 digit' },
  { path: '/access/password_reset/failure', shows: 'Password reset fail' },
  { path: '/access/trouble_logging_in', shows: 'City or location' },
  { path: '/public_legal/terms_of_use', shows: 'These terms apply' },
])

checkAccessibility('withoutContract', [{ path: '/onboarding', shows: 'Choose your location' }])

checkAccessibility('employee', [
  { path: '/account', shows: 'My Information' },
  { path: '/account/language', shows: 'My language' },
  { path: '/account/password_change', shows: 'At least 1 digit' },
  { path: '/account/delete', shows: 'This action is irreversible' },
])
