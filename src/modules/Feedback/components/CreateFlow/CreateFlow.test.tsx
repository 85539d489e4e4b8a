/*
 * Runs the sentence form in a browser against a faked gateway, through the module's own routes.
 * The fake `fetch` answers the lists, records what was asked and sent, and fails the paths a test
 * puts in `failures`. The tests click through the blanks as a user would, then check the sentence
 * on screen, the address and the posted data.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { userContext } from '@/modules/Core/mocks/bodies'
import FeedbackRoutes from '../../index'
import * as lists from '../../mocks/bodies'

/**
 * Hoisted above the imports, because the API module reads the app's configuration as soon as it is
 * imported. Without it the default app's configuration, with an inactive flow, would be used.
 */
const GATEWAY = vi.hoisted(() => {
  vi.stubEnv('APP_NAME', 'Lumora')
  vi.stubEnv('API_HOST', 'https://gateway.example')
  return 'https://gateway.example/api'
})

/**
 * The keys are paths without host and query, as the fake `fetch` looks them up.
 */
const LISTS: Record<string, object> = {
  '/v2/feedback/feedbacktypes': lists.feedbackTypes,
  '/v2/feedback/servicetypes': lists.serviceTypes,
  '/v2/feedback/areatypes': lists.areaTypes,
  '/v2/feedback/subjecttypes': lists.subjectTypes,
  '/v4/sites/available-sites': {
    sites: [
      { id: 'mill', name: 'The Old Mill' },
      { id: 'harbour', name: 'Harbour Court' },
    ],
  },
}

/** The calls that fail once. */
let failures: string[]
/**
 * Bodies of the feedback posts, including those that are answered with a failure.
 */
let sent: object[]
/**
 * Paths of the list requests, failed ones included.
 */
let asked: string[]

beforeEach(() => {
  failures = []
  sent = []
  asked = []
  // The body is recorded before the failure is decided, so a lost post can be compared with its
  // retry.
  vi.stubGlobal('fetch', async (address: string, { method, body }: RequestInit) => {
    const path = address.replace(GATEWAY, '').replace(/\?.*/, '')
    if (path === '/v2/feedback' && method === 'POST') sent.push(JSON.parse(body as string) as object)
    if (path in LISTS) asked.push(path)
    const failure = failures.indexOf(path)
    if (failure !== -1) {
      // Removes this one entry, so the next call to the same path succeeds.
      failures.splice(failure, 1)
      return new Response('', { status: 500 })
    }
    // Paths without a list, such as the feedback post, get an empty object and count as a success.
    return Response.json(LISTS[path] ?? {})
  })
})

const open = () =>
  renderInApp(<FeedbackRoutes />, {
    path: '/feedback',
    core: {
      user: { ...userContext, username: '' },
      context: { theme: null, siteIdBeforeChange: null, site: userContext.site },
    },
  })

const press = (name: string | RegExp) => page.getByRole('button', { name }).click()
const readSentence = () =>
  page.getByRole('paragraph').filter({ hasText: 'I would like to provide a' }).element().textContent

async function pickToday() {
  await press('Calendar')
  await page.getByRole('dialog').getByRole('button', { name: /today/i }).click()
}

test('a lost list is asked for again, and lost feedback comes back with its whole sentence', async () => {
  await open()
  for (const choice of ['Suggestion', 'Catering', 'Restaurant']) await press(choice)
  // Set before the subject is chosen, since that choice makes the form ask for the sites. The
  // second path waits for the submit.
  failures = ['/v4/sites/available-sites', '/v2/feedback']
  await press('Waiting time')
  await expect.element(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  await expect.element(page.getByRole('button', { name: 'Submit' })).not.toBeInTheDocument()
  await press('Retry')
  await press('Harbour Court')
  await pickToday()
  await page.getByRole('textbox').fill('Too long')
  const sentence = readSentence()
  await press('Submit')
  await expect.poll(() => history.location.pathname).toBe('/feedback/failure')

  // From here no list may be requested again: the kept input holds the lists as well as the
  // choices.
  const askedBefore = asked.length
  await press('Retry')
  await expect.element(page.getByRole('textbox')).toHaveValue('Too long')
  expect(readSentence()).toBe(sentence)
  await press('Submit')
  await expect.poll(() => history.location.pathname).toBe('/feedback/success')
  expect(asked).toHaveLength(askedBefore)
  // The retry must post exactly what was lost, including the date.
  expect(sent[1]).toEqual(sent[0])
  // The picked day is sent as its local midnight, written in UTC.
  expect(sent[0]).toEqual({
    feedbackTypeId: '2',
    serviceTypeId: lists.serviceTypes.serviceRequestTypes[0]!.id,
    areaTypeId: lists.areaTypes.areaTypes[0]!.id,
    subjectTypeId: '32',
    siteId: 'harbour',
    feedbackDate: new Date(new Date().setHours(0, 0, 0, 0)).toISOString(),
    description: 'Too long',
  })
})

// The first "Catering" is a choice and the second reopens its blank, as the chosen name has become
// a button in the sentence. "Cleaning" works the same way further down.
test('another service drops its area from the sentence, and asks for one of its own', async () => {
  await open()
  for (const choice of ['Complaint', 'Catering', 'Coffee bar']) await press(choice)
  await press('Catering')
  await press('Cleaning')
  await expect.element(page.getByRole('button', { name: 'Coffee bar' })).not.toBeInTheDocument()
  await press('Offices')
  await expect.element(page.getByRole('button', { name: 'Desks' })).toBeVisible()

  await press('Cleaning')
  await press('Reception')
  await expect.element(page.getByRole('button', { name: 'Opening hours' })).toBeVisible()
  // Nothing filled in may follow the service: the old area "Offices" is gone and the next blank is
  // open.
  expect(readSentence()).toMatch(/Reception & $/)
})
