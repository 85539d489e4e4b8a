/*
 * Covers the three outcomes of an image that fails to load: a fallback replaces it, its parent
 * element is hidden, or the caller's own handler leaves it in place.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { ImageWithFallback } from './ImageWithFallback'

const broken = { src: 'data:image/png;base64,AAAA', alt: 'Canteen' }
const picture = page.getByRole('img', { name: 'Canteen' })
const frame = page.getByTestId('frame')

test('a picture that fails gives way to the fallback, or takes its frame along', async () => {
  const { rerender } = await render(
    <div data-testid="frame">
      <ImageWithFallback imgInfo={broken} imgElement="No picture" />
    </div>,
  )
  await expect.element(frame).toHaveTextContent('No picture')
  // The new key mounts a fresh component. The old one remembers the failed source and would render
  // nothing, so no second error would hide the frame.
  await rerender(
    <div data-testid="frame">
      <ImageWithFallback key="bare" imgInfo={broken} />
    </div>,
  )
  await expect.element(frame).not.toBeVisible()
})

test('a caller that handles the failure keeps the picture', async () => {
  const onError = vi.fn()
  await render(<ImageWithFallback imgInfo={{ ...broken, onError }} imgElement="No picture" />)
  await expect.poll(() => onError).toHaveBeenCalledOnce()
  await expect.element(picture).toBeInTheDocument()
})
