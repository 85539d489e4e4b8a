/*
 * Counts how many presses reach a button that has replaced another at the same spot. The document
 * listeners are installed once and remember presses across tests, so `spot` and `time` move on
 * before each test. The first table stays on one page, the second navigates between the presses.
 */
import { useState } from 'react'
import { useLocation } from 'react-router'
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { Button } from '@/components/atoms/Button/Button'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { sleep } from '@/helpers/misc/wait'
import { keepPressesOnTheirPage } from './keepPressesOnTheirPage'

/** Each test presses at another position, and with constant times even on a busy machine. */
let spot = 0
let time = 0

beforeAll(keepPressesOnTheirPage)
beforeEach(() => {
  // 1000 pixels exceed the fingertip of 44, so a press left over from the last test is never near.
  spot += 1000
  time += 1000
})

const button = page.getByRole('button')

function press(
  pointerType: string,
  { detail = 1, clientX = spot, pause = 100, target = button.element() } = {},
) {
  const init = { pointerType, clientX, pointerId: 1, width: 1, bubbles: true, cancelable: true }
  const pointerDown = new PointerEvent('pointerdown', init)
  // The browser sets `timeStamp` itself and the init object can't, so the event gets a property of
  // its own.
  Object.defineProperty(pointerDown, 'timeStamp', { value: (time += pause) })
  target.dispatchEvent(pointerDown)
  target.dispatchEvent(new MouseEvent('mousedown', { ...init, detail }))
  target.dispatchEvent(new PointerEvent('pointerup', init))
  target.dispatchEvent(new PointerEvent('click', { ...init, detail }))
}

// The other finger lands 100 pixels away, beyond 44, and `click()` has a `detail` of 0 like a key.
// The presses are functions so that `spot` is read during the test.
test.each([
  ['the second click of a mouse', 0, () => press('mouse', { detail: 2 })],
  ['a new click of a mouse', 1, () => press('mouse')],
  ['the second tap of a finger', 0, () => press('touch')],
  ['the tap of another finger', 1, () => press('touch', { clientX: spot + 100 })],
  ['Enter', 1, () => (button.element() as HTMLElement).click()],
])('%s reaches the button that has taken the place of another %i times', async (_how, times, pressAgain) => {
  const send = vi.fn()
  function Pages() {
    const [isLast, setIsLast] = useState(false)
    if (isLast)
      return (
        <Button key="send" onClick={send}>
          send
        </Button>
      )
    return (
      <Button key="next" onClick={() => setIsLast(true)}>
        next
      </Button>
    )
  }
  await renderInApp(<Pages />)
  press('touch')
  await expect.element(button).toHaveTextContent('send')
  pressAgain()
  // Some controls trigger a click themselves if none follows the press.
  await sleep(100)
  expect(send).toHaveBeenCalledTimes(times)
})

test.each([
  ['a burst', ['button', 'button'], 0],
  ['a burst whose button went away', ['button', 'body'], 0],
  ['a press on each page', ['button'], 1],
  ['somebody who has typed in between', ['button', 'button'], 1, 'types'],
])('the last press of %s', async (_what, pressedOnFirst, times, types?) => {
  const send = vi.fn()
  const Pages = () =>
    useLocation().pathname === '/last' ? (
      <Button key="send" onClick={send}>
        send
      </Button>
    ) : (
      <Button key="next">next</Button>
    )
  await renderInApp(<Pages />)
  // `body` is no control, yet pressing it still raises `burst` to 2.
  for (const name of pressedOnFirst) press('mouse', { pause: 500, target: document.querySelector(name)! })
  history.push('/last')
  await expect.element(button).toHaveTextContent('send')
  if (types) button.element().dispatchEvent(new InputEvent('input', { bubbles: true }))
  // 500 ms are within the 1000 of a burst. A refused press becomes the latest one too, so the next
  // is measured from it and refused as well.
  press('mouse', { pause: 500 })
  press('mouse', { pause: 500 })
  await sleep(100)
  expect(send).toHaveBeenCalledTimes(times * 2)

  // 1500 ms end any burst, so this press counts in each row.
  press('mouse', { pause: 1500 })
  await expect.poll(() => send).toHaveBeenCalledTimes(times * 2 + 1)
})
