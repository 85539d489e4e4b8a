/*
 * Describes forms as data, so that one test can run over several of them. `fillIn` goes from the
 * path to the fields and enters the texts, and after the page has ended `expectFilledIn` looks for
 * the same texts, given the same `KeptForm`. The second function doesn't navigate: the caller
 * brings the page back to the fields first.
 */
import type { Page } from '@playwright/test'
import type { Person } from '../../gateway/data/accounts'
import { attachPhoto } from './attachPhoto'
import { RequestForm } from './requestForm'
import { skipTutorial } from './skipTutorial'
import { expect } from './test'

/** A form whose input outlives the end of its page. */
export interface KeptForm {
  name: string
  /**
   * `fillIn` doesn't sign anyone in, so this user has to be in place before it runs.
   */
  signedInAs?: Person | null
  path: string
  /** The steps from the path to the fields. */
  open?: (page: Page) => Promise<unknown>
  /**
   * The keys are names of text boxes. Playwright also matches part of a name, and fails if a key
   * fits two boxes.
   */
  fields: Record<string, string>
  hasPhotos?: boolean
}

/** Those with a summary before they are sent. */
export const formsWithSummary: KeptForm[] = [
  {
    name: 'a service request',
    path: '/service_request/create',
    open: page => new RequestForm(page).choose('Café du quai'),
    fields: { Title: 'The tap drips', Description: 'Since Monday' },
    hasPhotos: true,
  },
  {
    name: 'a light request',
    signedInAs: 'helpdesk',
    path: '/light_service_request/create',
    fields: { Summary: 'A broken lamp', 'Phone number': '+441234567', Description: 'Above the stairs' },
    hasPhotos: true,
  },
  {
    name: 'a request for a room',
    signedInAs: 'lodger',
    path: '/accommodation_request/create-form',
    open: page => page.getByRole('button', { name: 'Someone else' }).click(),
    fields: {
      'Phone number of guest': '+3212345678',
      'Guest first name': 'Amina',
      'Guest last name': 'Duval',
      Comment: 'A quiet room',
    },
  },
]

export async function fillIn(page: Page, { path, open, fields, hasPhotos }: KeptForm) {
  // Works through a script for later page loads, so it has to precede `goto`.
  await skipTutorial(page)
  await page.goto(path)
  await open?.(page)
  for (const [name, text] of Object.entries(fields)) await page.getByRole('textbox', { name }).fill(text)
  if (hasPhotos) await attachPhoto(page, 'lamp.png')
}

export async function expectFilledIn(page: Page, { fields, hasPhotos }: KeptForm) {
  for (const [name, text] of Object.entries(fields))
    await expect(page.getByRole('textbox', { name })).toHaveValue(text)
  // Without `exact`, a button whose longer name contains 'lamp.png' would match too.
  if (hasPhotos) await expect(page.getByRole('button', { name: 'lamp.png', exact: true })).toBeVisible()
}
