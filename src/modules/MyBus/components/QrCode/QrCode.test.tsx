/*
 * Checks when the pass page draws a code and how it greets the user.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import QrCode from './QrCode'

const open = (qrCode: string | null, firstName = '', lastName = '') =>
  renderInApp(<QrCode />, { core: { user: { username: 'ann', qrCode, firstName, lastName } } })

// The limit is in bytes: 日 takes three in UTF-8, so 984 of them make 2952 and fit, while 985 make
// 2955 and don't.
test.each([
  ['x'.repeat(2953), 1],
  ['x'.repeat(2954), 0],
  ['日'.repeat(984), 1],
  ['日'.repeat(985), 0],
  ['', 0],
  [null, 0],
])('what fits a code is drawn as one, anything else is left out', async (text, codes) => {
  const { container } = await open(text)
  // Waits for the page, so that a count of 0 doesn't come from a page still loading.
  await expect.element(page.getByText('On arrival')).toBeVisible()
  expect(container.querySelectorAll('svg[height="200"]')).toHaveLength(codes)
})

test.each([
  ['Ann', 'Lee', 'Hi Ann Lee'],
  ['', 'Lee', 'Hi Lee'],
  ['', '', 'Hi'],
])('"%s" "%s" is greeted "%s"', async (firstName, lastName, greeting) => {
  await open(null, firstName, lastName)
  expect(page.getByText(/^Hi/).element().textContent).toBe(greeting)
})
