/*
 * Runs the shared accessibility check on two bus pages as an employee.
 */
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility('employee', [
  { path: '/buses', shows: 'Complete the form' },
  { path: '/my_bus', shows: 'Emma Laurent' },
])
