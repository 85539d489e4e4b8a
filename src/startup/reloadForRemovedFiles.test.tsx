/*
 * Follows a failed import up to the offer to reload: the file is found missing, but the mounted
 * form holds unsent input, so a toast appears and the text stays.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { useUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { ToastOutlet } from '@/telemetry/ToastOutlet'
import { reloadForRemovedFiles } from './reloadForRemovedFiles'

function HalfFilledForm() {
  useUnsentInput(true)
  return <input defaultValue="The lift is stuck" />
}

test('a form that holds unsent input is never reloaded; the user may do so', async () => {
  // The 404 answers the HEAD request, which makes the file count as removed.
  vi.spyOn(window, 'fetch').mockResolvedValue(new Response('', { status: 404 }))
  reloadForRemovedFiles()
  const screen = await render(
    <>
      <ToastOutlet />
      <HalfFilledForm />
    </>,
  )
  // The file is taken from the message: its first word that looks like a path.
  const payload = new Error('Failed to fetch /assets/old.js')
  window.dispatchEvent(Object.assign(new Event('vite:preloadError'), { payload }))
  await expect.element(screen.getByRole('button', { name: 'Reload' })).toBeVisible()
  await expect.element(screen.getByRole('textbox')).toHaveValue('The lift is stuck')
})
