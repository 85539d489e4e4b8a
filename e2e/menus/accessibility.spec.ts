import type { Page } from '@playwright/test'
import { checkAccessibility } from '../support/checkAccessibility'

const press = (name: string) => (page: Page) => page.getByRole('button', { name }).first().click()

checkAccessibility('employee', [
  { path: '/shop', shows: 'The Orangery', open: press('View details'), andShows: 'Opening hours' },
  { path: '/shop', shows: 'The Orangery', open: press('Continue'), andShows: 'Sandwiches' },
])
