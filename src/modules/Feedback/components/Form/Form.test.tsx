/*
 * Takes one message through the whole life of the form in a browser: refused while empty, failed
 * on the first sending, hidden from another addressee, then restored and accepted. The steps build
 * on each other, because the input kept after the failure is what the later openings find or must
 * not show.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { AlertPortal } from '@/components/molecules/Alert/AlertPortal'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { userContext } from '@/modules/Core/mocks/bodies'
import { FeedbackForm } from '../../frontDoor'

// `vi.hoisted` runs before the imports, so a module that reads the variable while it loads already
// finds it.
vi.hoisted(() => vi.stubEnv('API_HOST', 'https://gateway.example'))

const open = (subject?: string) =>
  renderInApp(
    <>
      <FeedbackForm category="Contact Us" subject={subject} successPath="/thanks" failurePath="/sorry" />
      <AlertPortal />
    </>,
    {
      path: '/contacts/form',
      core: {
        user: { ...userContext, username: '' },
        context: { theme: null, siteIdBeforeChange: null, site: userContext.site },
      },
    },
  )

const field = (name: string) => page.getByRole('textbox', { name })
const submit = page.getByRole('button', { name: 'Submit' })

test('a message says what it lacks, goes out once, and comes back after a failure, but not for somebody else', async () => {
  const sent: unknown[] = []
  // The first feedback request fails with 500 and later ones get 202; requests to other addresses
  // get an empty object and aren't recorded.
  vi.stubGlobal('fetch', async (address: string, { body }: RequestInit) => {
    if (!address.includes('/v1/feedback')) return Response.json({})
    sent.push(JSON.parse(body as string))
    return new Response(null, { status: sent.length === 1 ? 500 : 202 })
  })
  const first = await open()
  await submit.click()
  await expect
    .poll(() => [...document.querySelectorAll('[role="alertdialog"] p')].map(line => line.textContent))
    .toEqual(['Subject is a required field.', 'Comment is a required field.'])
  await page.getByRole('alertdialog').getByRole('button').click()
  await first.unmount()

  const toReception = await open('Reception')
  await expect.element(field('Subject')).toHaveValue('Reception')
  await field('Comment').fill('Is my parcel there?')
  // The second click of the pair must not send the message again, so `sent` has one entry.
  await submit.dblClick()
  await expect.poll(() => history.location.pathname).toBe('/sorry')
  expect(sent).toHaveLength(1)
  await toReception.unmount()

  // Another subject hides the kept message without deleting it, since nothing is typed here.
  const toCanteen = await open('Canteen')
  await expect.element(field('Subject')).toHaveValue('Canteen')
  await expect.element(field('Comment')).toHaveValue('')
  await toCanteen.unmount()

  // Without a subject the form takes over everything that was kept, including the subject
  // "Reception".
  await open()
  await expect.element(field('Comment')).toHaveValue('Is my parcel there?')
  await submit.click()
  await expect.poll(() => history.location.pathname).toBe('/thanks')
  // The comparison covers `feedbackDate` too, so the second attempt must carry the date of the
  // first.
  expect(sent[1]).toEqual(sent[0])
  expect(sent[1]).toMatchObject({ title: 'Contact Us - Reception', siteId: userContext.site!.id })
})
