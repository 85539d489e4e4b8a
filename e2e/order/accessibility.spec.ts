/*
 * Hands the shared accessibility check three views of the menu pages, two of them reached by
 * pressing a text, for which press returns a function to call later.
 */
import type { Page } from '@playwright/test'
import { checkAccessibility } from '../support/checkAccessibility'
import { dayIn } from './orderPages'

const press = (name: string) => (page: Page) => page.getByText(name).first().click()
const LINK = `/menu/redirect/3329/${dayIn(0)}`

checkAccessibility('employee', [
  { path: '/menu', shows: 'The Orangery' },
  { path: LINK, shows: 'Espresso', open: press('Facility details'), andShows: 'Opening hours' },
  { path: LINK, shows: 'Espresso', open: press('Espresso'), andShows: 'Product Details' },
])
