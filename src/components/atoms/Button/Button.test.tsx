/*
 * Checks in a real browser which presses a `Button` accepts, reports to analytics and hands to its
 * caller. The tests cover mouse and keyboard, disabled and loading states, promises that are still
 * pending, and forms that can be sent in two ways. Analytics is replaced by one shared mock, which
 * is cleared before each test so that the call counts start at zero.
 */
import { useState } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Form } from '@/components/atoms/Form/Form'
import { Button, type ButtonProps } from './Button'

/**
 * `vi.mock` is moved above the imports, so the mock function that its factory uses has to be
 * created in `vi.hoisted`.
 */
const { trackButtonClickEvent } = vi.hoisted(() => ({ trackButtonClickEvent: vi.fn() }))
vi.mock('@/helpers/hooks/Analytics/useAnalytics', () => ({
  useAnalytics: () => ({ trackButtonClickEvent }),
}))

beforeEach(() => trackButtonClickEvent.mockClear())

/**
 * A locator looks up its element when it is used, so this one can be defined before anything is
 * rendered.
 */
const button = page.getByRole('button')

test.each([
  ['a mouse', () => button.click()],
  ['Enter', () => userEvent.keyboard('{Enter}')],
  ['the space bar', () => userEvent.keyboard(' ')],
])('a press with %s is reported and handled once', async (_how, press) => {
  const onClick = vi.fn()
  await render(
    <Button id="save" data-testid="save-button" onClick={onClick}>
      Save
    </Button>,
  )
  // The keyboard presses go to the focused element; without this line they would miss the button.
  button.element().focus()
  await press()
  expect(onClick).toHaveBeenCalledOnce()
  expect(trackButtonClickEvent.mock.calls).toEqual([
    ['save', { 'analytics-key': '', 'test-id': 'save-button' }],
  ])
})

// With `isClickDisabled` the button still looks and reads as disabled, but its press is handled
// and reported.
test.each([
  [{ disabled: true }, 0],
  [{ disabled: true, isClickDisabled: true }, 1],
])('with %o a press counts %i times', async (props, count) => {
  const onClick = vi.fn()
  await render(
    <Button {...props} onClick={onClick}>
      Save
    </Button>,
  )
  // `force` skips the wait for an enabled element, which would otherwise time out here.
  await button.click({ force: true })
  expect(onClick).toHaveBeenCalledTimes(count)
  expect(trackButtonClickEvent).toHaveBeenCalledTimes(count)
  await expect.element(button).toBeDisabled()
})

test('a press is not taken again before its answer is in', async () => {
  // Holds the `resolve` function of each press, so that the test decides when an answer arrives.
  const answers: (() => void)[] = []
  const onClick = vi.fn(() => new Promise<void>(resolve => answers.push(resolve)))
  await render(<Button onClick={onClick}>Send</Button>)
  await button.dblClick()
  expect(onClick).toHaveBeenCalledOnce()
  // Settles the first press; only then may the next click count.
  answers[0]?.()
  await button.click()
  expect(onClick).toHaveBeenCalledTimes(2)
})

test('a button takes no further press while the one that set it loading is answered', async () => {
  const onClick = vi.fn()
  function SendButton() {
    const [isLoading, setIsLoading] = useState(false)
    // Returns no promise, so only the `loading` state can hold back the second click.
    const send = () => {
      onClick()
      setIsLoading(true)
    }
    return (
      <Button loading={isLoading} onClick={send}>
        Send
      </Button>
    )
  }
  await render(<SendButton />)
  await button.click()
  await button.click()
  expect(onClick).toHaveBeenCalledOnce()
})

// Two attempts are made, Enter in the field and a click on the button, so an accepting button
// counts 2.
test.each<[string, Partial<ButtonProps>, number]>([
  ['an enabled', {}, 2],
  ['a disabled', { disabled: true }, 0],
  ['a seemingly disabled', { disabled: true, isClickDisabled: true }, 2],
])('%s submit button decides over Enter in a field, too', async (_which, props, count) => {
  const onSubmit = vi.fn()
  await render(
    <Form onSubmit={onSubmit}>
      <input aria-label="Name" />
      <Button type="submit" {...props}>
        Send
      </Button>
    </Form>,
  )
  await userEvent.type(page.getByLabelText('Name'), 'Ada{Enter}')
  await page.getByRole('button', { name: 'Send' }).click({ force: true })
  expect(onSubmit).toHaveBeenCalledTimes(count)
})

test.each([
  ['Enter', 'Enter'],
  ['Enter', 'the button'],
  ['the button', 'Enter'],
])('a form sent by %s is not sent again by %s', async (first, second) => {
  // The promise never settles, so the first sending is still running when the second is tried.
  const onSubmit = vi.fn(() => new Promise(() => undefined))
  function Page() {
    const [presses, setPresses] = useState(0)
    const submit = () => {
      // Forces a new render, after which `submit` is a new function. The guard must recognise the
      // running submission all the same.
      setPresses(presses + 1)
      return onSubmit()
    }
    return (
      <>
        <Form onSubmit={submit}>
          <input aria-label="Name" />
        </Form>
        <Button onClick={submit}>Send</Button>
        <output>{presses}</output>
      </>
    )
  }
  const screen = await render(<Page />)
  const send = (way: string) =>
    way === 'Enter' ? userEvent.type(page.getByLabelText('Name'), '{Enter}') : button.click()
  await send(first)
  // Waits for that render, so that the second press meets the new handler.
  await expect.element(screen.getByText('1')).toBeVisible()
  await send(second)
  expect(onSubmit).toHaveBeenCalledOnce()
})
