import { useState } from 'react'
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { keepPressesOnTheirPage } from './keepPressesOnTheirPage'

let spot = 0

beforeAll(keepPressesOnTheirPage)
beforeEach(() => void (spot += 1000))

const button = page.getByRole('button')

function press(pointerType: string, { detail = 1, clientX = spot } = {}) {
  const init = { pointerType, detail, clientX, bubbles: true, cancelable: true }
  button.element().dispatchEvent(new PointerEvent('pointerdown', init))
  button.element().dispatchEvent(new PointerEvent('click', init))
}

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
    if (isLast) return <button key="send" aria-label="send" onClick={send} />
    return <button key="next" aria-label="next" onClick={() => setIsLast(true)} />
  }
  await render(<Pages />)
  press('touch')
  await expect.poll(() => button.element().ariaLabel).toBe('send')
  pressAgain()
  expect(send).toHaveBeenCalledTimes(times)
})
