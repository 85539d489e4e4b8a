/*
 * Tests the message form in a real browser, with `send` replaced by a mock whose answers each test
 * sets. The tests follow one message through refusal, success and a pending request, and check
 * what is left in the text field. The mocks and the page's path are shared, so calls and kept
 * input can carry over from one test to the next.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { UpdateUsPage } from './UpdateUsPage'

const send = vi.fn<(message: object) => Promise<object>>()
const onMissingText = vi.fn<() => void>()
const submit = page.getByRole('button', { name: 'Submit' })

const Page = () => (
  <UpdateUsPage
    texts={{ title: 'Update us', requestTitle: 'Room 12', question: 'What is new?', submit: 'Submit' }}
    path="/stays/1/comment"
    conversationPath="/stays/1/details"
    send={send}
    onMissingText={onMissingText}
  />
)

test('a message without text is asked for, a refused one stays to be sent again', async () => {
  // The first call is refused and every later one succeeds, so the same button press can be tried
  // with both results.
  send.mockResolvedValueOnce({ error: { status: 400 } }).mockResolvedValue({ data: null })
  await renderInApp(<Page />, { path: '/stays/1/comment' })
  // `force` skips the wait for an enabled button, as the page passes `disabled` while the text is
  // empty.
  await submit.click({ force: true })
  expect(onMissingText).toHaveBeenCalledOnce()
  expect(send).not.toHaveBeenCalled()

  const text = page.getByRole('textbox', { name: 'What is new?' })
  await text.fill('We arrive late')
  await submit.click()
  await expect.element(page.getByText('Something went wrong')).toBeVisible()
  await expect.element(text).toHaveValue('We arrive late')
  await submit.click()
  await expect.element(text).toHaveValue('')
  expect(send).toHaveBeenCalledTimes(2)
  expect(send).toHaveBeenLastCalledWith(expect.objectContaining({ text: 'We arrive late', attachments: [] }))
  expect(onMissingText).toHaveBeenCalledOnce()
})

test('what is added while a message is on its way stays for the next one', async () => {
  // Replaced by the promise's own resolver as soon as the promise is created, so the test decides
  // when the answer comes.
  let arrive = (_result: object) => {}
  send.mockReturnValueOnce(new Promise(resolve => (arrive = resolve)))
  await renderInApp(<Page />, { path: '/stays/1/comment' })
  const text = page.getByRole('textbox')
  await text.fill('We arrive late.')
  await submit.click()
  // The new text still starts with the sent "We arrive late.", so success removes that part and
  // the space after it, and "By car." is left.
  await text.fill('We arrive late. By car.')
  arrive({ data: null })
  await expect.element(text).toHaveValue('By car.')
})

test('a user who comes back while the message is on its way can’t send it twice, and learns how it ended', async () => {
  let refuse = (_result: object) => {}
  // Forgets the calls of the earlier tests, without which `toHaveBeenCalledOnce` below would count
  // them too.
  send.mockClear().mockReturnValueOnce(new Promise(resolve => (refuse = resolve)))
  const screen = await renderInApp(<Page />, { path: '/stays/1/comment' })
  await page.getByRole('textbox').fill('We arrive late')
  await submit.click()
  await screen.unmount()
  // Mounts a new form under the same path, so the text and the pending state must come from
  // outside the component.
  await renderInApp(<Page />, { path: '/stays/1/comment' })
  await expect.element(page.getByRole('textbox')).toHaveValue('We arrive late')
  await page.getByTestId('button-action-primary').first().click()
  expect(send).toHaveBeenCalledOnce()

  refuse({ error: { status: 400 } })
  await expect.element(page.getByText('Something went wrong')).toBeVisible()
  await submit.click()
  expect(send).toHaveBeenCalledTimes(2)
})
