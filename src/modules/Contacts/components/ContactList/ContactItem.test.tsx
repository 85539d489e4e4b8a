/*
 * Renders one contact in a real browser page and checks its links, its layout around a window
 * width and the places where an address wraps. The layout checks measure laid-out elements, so
 * they depend on the style sheet and on the viewport that is set before rendering.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { ContactItem } from './ContactItem'
import { getContactActions } from './getContactActions'

const items = getContactActions({ id: 'a', name: 'Reception', phone: '555', email: 'a@example.com' }, true)
const inTeams = { shouldRetryInit: false, TeamsContext: { app: { host: { name: 'Teams' } } } }

test.each([
  ['a browser', undefined, 2],
  ['the Teams host, which opens neither phone nor mail', inTeams, 0],
])('in %s a contact has so many links: %s', async (_, msTeamsContext, links) => {
  await renderInApp(<ContactItem title="Reception" items={items} />, { core: { msTeamsContext } })
  await expect.element(page.getByText('a@example.com')).toBeInTheDocument()
  expect(page.getByRole('link').elements()).toHaveLength(links)
})

// One pixel apart, the two widths pin down the breakpoint: at 959 the call link starts above the
// bottom edge of the name, at 960 it starts at that edge or below it.
test.each([
  [959, 'end the line of its name', false],
  [960, 'have a line of their own', true],
])('in a window of %i pixels the ways to reach a contact %s', async (width, _, areBelow) => {
  await page.viewport(width, 800)
  await renderInApp(<ContactItem title="Reception" items={items} />)
  const name = page.getByRole('heading').element().getBoundingClientRect()
  const call = page.getByRole('link', { name: 'call' }).element().getBoundingClientRect()
  expect(call.top >= name.bottom).toBe(areBelow)
})

test.each([
  [456, 768],
  [256, 320],
])('in a list of %i pixels an e-mail address breaks at its "@" alone', async (room, window) => {
  await page.viewport(window, 800)
  const actions = getContactActions(
    { id: 'b', name: 'Bruno', phone: '+33 4 72 00', email: 'marchetti.1@example.com' },
    true,
  )
  await renderInApp(
    <ul style={{ width: room }}>
      <ContactItem title="Security, day and night" items={actions} />
    </ul>,
  )
  // Each half of the address is an element of its own, so a half that is as high as the one-line
  // phone number has not wrapped inside.
  const getHeight = (text: string) => page.getByText(text, { exact: true }).element().clientHeight
  const lineHeight = getHeight('+33 4 72 00')
  expect(getHeight('marchetti.1')).toBe(lineHeight)
  expect(getHeight('@example.com')).toBe(lineHeight)
  expect(page.getByRole('heading').element().clientHeight).toBeLessThan(2 * lineHeight)
})
