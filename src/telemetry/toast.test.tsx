import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import * as client from './analyticsClient'
import { toast } from './toast'
import { ToastOutlet } from './ToastOutlet'

vi.mock('./analyticsClient', { spy: true })

test('a notice shows once, is reported with its words, and can be taken away', async () => {
  const screen = await render(<ToastOutlet />)
  const content = (
    <div>
      <p>An error has occurred</p>
      <p>Retry to reconnect</p>
    </div>
  )
  const id = toast.error(content, { toastId: 'sync', autoClose: false })
  toast.error(content, { toastId: 'sync', autoClose: false })
  await expect
    .element(screen.getByRole('status'))
    .toHaveTextContent('An error has occurredRetry to reconnect')
  expect(client.trackToasterDisplay).toHaveBeenCalledExactlyOnceWith(
    'error',
    'An error has occurred Retry to reconnect',
    window.location.pathname,
  )
  toast.dismiss(id)
  await expect.element(screen.getByRole('status')).not.toBeInTheDocument()
})
