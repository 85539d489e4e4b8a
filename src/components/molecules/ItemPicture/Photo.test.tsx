import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Photo } from './Photo'

const PIXEL = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA='

test.each([
  ['loads', null, { photo: false, drawing: false }],
  ['has arrived', PIXEL, { photo: true, drawing: false }],
  ['is damaged', 'data:image/png;base64,AAAA', { photo: false, drawing: true }],
  ['does not exist', undefined, { photo: false, drawing: true }],
])('what stands for a photo that %s', async (_state, src, shown) => {
  await render(<Photo src={src} title="Yoga" standIn="drawing" />)
  // Polls because the browser reports a loaded or damaged image only some time after the render.
  await expect
    .poll(() => ({
      photo: page.getByRole('img', { name: 'Yoga' }).elements().length > 0,
      drawing: page.getByText('drawing').elements().length > 0,
    }))
    .toEqual(shown)
})
