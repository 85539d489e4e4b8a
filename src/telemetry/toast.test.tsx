import { expect, test, vi } from 'vitest'
import { useLocation } from 'react-router'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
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

test('a notice that stays covers nothing at the top, and moves nothing for who has scrolled', async () => {
  await page.viewport(390, 600)
  const screen = await renderInApp(
    <>
      <ToastOutlet />
      <SimplePage>
        <p>First line</p>
        <p style={{ marginTop: 500, marginBottom: 1000 }}>Later line</p>
      </SimplePage>
    </>,
  )
  const find = (text: string) => screen.getByText(text).element().getBoundingClientRect()
  const id = toast.error('Connection lost', { autoClose: false })
  await expect.element(screen.getByText('Connection lost')).toBeVisible()
  await expect.poll(() => find('First line').top - find('Connection lost').bottom).toBeGreaterThan(0)

  document.getElementById('Content')!.scrollTop = 300
  const { top } = find('Later line')
  toast.dismiss(id)
  await expect.element(screen.getByText('Connection lost')).not.toBeInTheDocument()
  expect(document.getElementById('Content')!.scrollTop).toBeLessThan(300)
  expect(find('Later line').top).toBe(top)
})

test('the next page begins right below a notice that stays, also where only one of them has a title bar', async () => {
  await page.viewport(390, 600)
  const Pages = () => (
    <SimplePage title="Menu" withTitleBar={useLocation().pathname === '/menu'}>
      <p>First line</p>
    </SimplePage>
  )
  const screen = await renderInApp(
    <>
      <ToastOutlet />
      <Pages />
    </>,
  )
  const findTop = () => screen.getByText('First line').element().getBoundingClientRect().top
  toast.error('Connection lost', { autoClose: false })
  await expect.poll(findTop).toBeGreaterThan(100)
  const top = findTop()
  history.push('/menu')
  await expect.element(screen.getByRole('heading', { name: 'Menu' })).toBeVisible()
  await expect.poll(findTop).toBe(top)
})
