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
