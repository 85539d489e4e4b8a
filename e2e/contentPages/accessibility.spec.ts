/*
 * Runs the accessibility check on a top content page and a page below it.
 */
import { CONTENT_PAGES } from '../../gateway/data/contentPages'
import { checkAccessibility } from '../support/checkAccessibility'

checkAccessibility('employee', [
  { path: '/content_page/Wellbeing', shows: 'Quiet & calm' },
  { path: `/content_page/Wellbeing/Sport-id${CONTENT_PAGES[1]!.id}`, shows: '14 quai des Brumes' },
])
