/*
 * Hands checkAccessibility the list of restaurants twice, once with the details opened and once
 * with a menu.
 */
import type { Page } from '@playwright/test'
import { checkAccessibility } from '../support/checkAccessibility'

/**
 * Several restaurants can have the same button, and Playwright refuses to click when more than one
 * matches, hence `first`.
 */
const press = (role: 'button' | 'link', name: string) => (page: Page) =>
  page.getByRole(role, { name }).first().click()

checkAccessibility('employee', [
  { path: '/shop', shows: 'The Orangery', open: press('button', 'View details'), andShows: 'Opening hours' },
  { path: '/shop', shows: 'The Orangery', open: press('link', 'Continue'), andShows: 'Sandwiches' },
])
