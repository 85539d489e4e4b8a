/*
 * Checks the carousel's limits, its titles and the way it tells swipes from taps, the latter two
 * through `MiniWidget`.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { MiniWidget } from '../MiniWidget/MiniWidget'
import { Slider } from './Slider'

const previous = page.getByRole('button', { name: 'Carousel previous button' })
const next = page.getByRole('button', { name: 'Carousel next button' })

// Three slides with two visible give a last index of 1. The arrow asks for 2 and is held at 1, so
// `one` is hidden and the other two are visible.
test('the arrows end at the first and the last slide, and hidden slides can’t be reached', async () => {
  await renderInApp(
    <Slider slidesToShow={2} slidesToScroll={2}>
      {['one', 'two', 'three'].map(name => (
        <button key={name}>{name}</button>
      ))}
    </Slider>,
  )
  await expect.element(previous).toHaveAttribute('aria-disabled', 'true')
  await next.click()
  await expect.element(next).toHaveAttribute('aria-disabled', 'true')
  await expect.element(previous).toHaveAttribute('aria-disabled', 'false')
  // Hidden slides remain in the document, so the test looks for an inert ancestor instead of a
  // missing button.
  const isReachable = (name: string) => !page.getByRole('button', { name }).element().closest('[inert]')
  expect(['one', 'two', 'three'].map(isReachable)).toEqual([false, true, true])
})

test('a title from the server shows its signs and no markup', async () => {
  // JSX itself turns `&amp;amp;` into `&amp;`, which is what the component receives and has to
  // decode once more.
  await renderInApp(<MiniWidget id="promo" title="Food &amp;amp; drink <b>now</b>" />)
  await expect
    .element(page.getByTestId('slider-above-title-slider_promo'))
    .toHaveTextContent('Food & drink <b>now</b>')
})

test('a swipe moves on without opening what it ends on; a later tap opens it', async () => {
  const open = vi.fn<() => void>()
  await renderInApp(
    <MiniWidget id="promo">
      {['one', 'two'].map(name => (
        <button key={name} onClick={open} style={{ height: 100 }}>
          {name}
        </button>
      ))}
    </MiniWidget>,
  )
  const one = page.getByRole('button', { name: 'one' }).element()
  const at = (type: string, clientX: number) =>
    one.dispatchEvent(new PointerEvent(type, { clientX, bubbles: true }))
  // From 300 to 150 is a distance of -150, well past the 40 pixels that a swipe needs, and leads
  // to the left.
  at('pointerdown', 300)
  at('pointerup', 150)
  one.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }))
  expect(open).not.toHaveBeenCalled()

  // Clicks are swallowed for 300 ms after a move, so the wait has to be longer than that.
  await new Promise(resolve => {
    setTimeout(resolve, 320)
  })
  await page.getByRole('button', { name: 'two' }).click()
  expect(open).toHaveBeenCalledOnce()
})
