/*
 * Exercises lazy screens and parts in a browser, with loaders that fail, hang or succeed on
 * demand. Each test wraps such a loader, renders or preloads the result, and checks what the user
 * sees meanwhile and after another try. The loaded component is remembered per wrapper, so every
 * test makes its own.
 */
import { type ReactNode, useState } from 'react'
import { useLocation } from 'react-router'
import { expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { PageFrameContext } from '@/components/templates/NotLoadedPage/PageFrameContext'
import { pageFrames } from '@/components/templates/NotLoadedPage/pageFrames'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { renderInApp } from '@/components/testing/renderInApp'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { history } from './history'
import { lazyPart } from './lazyPart'
import { lazyScreen } from './lazyScreen'

interface PanelProps {
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
}

/**
 * The first call rejects and later ones resolve, so one loader covers both a failure and its
 * retry. Each use gets a mock with its own count.
 */
const failOnce = () =>
  vi
    .fn<() => Promise<{ default: () => ReactNode }>>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: () => <p>the screen</p> })

test('a screen whose file did not arrive says so, can be left, and can be asked for again', async () => {
  const load = failOnce()
  const Screen = lazyScreen(load)
  await page.viewport(390, 844)
  const screen = await renderInApp(
    <PageFrameContext value={pageFrames}>
      <Screen />
    </PageFrameContext>,
  )
  for (const wayOut of ['Return to the previous page', 'Open navigation'])
    await expect.element(screen.getByRole('button', { name: wayOut })).toBeVisible()
  await screen.getByRole('button', { name: 'Retry' }).click()
  await expect.element(screen.getByText('the screen')).toBeVisible()
  // One call for the opening and one for the retry: the failure itself must not start another
  // load.
  expect(load).toHaveBeenCalledTimes(2)
})

test('while a screen loads, the title bar stays, but not after a logout', async () => {
  onTestFinished(() => localStorage.clear())
  localStorage.setItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN, 'token')
  await page.viewport(390, 844)
  // This promise never settles, so both screens stay at their waiting page for the whole test.
  const load = () => new Promise<never>(() => {})
  const Events = lazyScreen(load)
  const Contacts = lazyScreen(load)
  const pages: Record<string, ReactNode> = {
    '/home': <SimplePage title="Home" hasBackLink={false} />,
    '/events': <Events />,
    '/contacts': <Contacts />,
  }
  const Pages = () => pages[useLocation().pathname]
  const screen = await renderInApp(
    <PageFrameContext value={pageFrames}>
      <Pages />
    </PageFrameContext>,
  )
  const menuButton = screen.getByRole('button', { name: 'Open navigation' })
  history.push('/events')
  // Home has to be gone first, or the menu button found next could still be that of the home page.
  await expect.element(screen.getByText('Home')).not.toBeInTheDocument()
  await expect.element(menuButton).toBeVisible()
  // Clearing the storage renders nothing by itself; the move to the second screen mounts a new
  // waiting page, which finds no token.
  localStorage.clear()
  history.push('/contacts')
  await expect.element(menuButton).not.toBeInTheDocument()
})

test('a screen comes with its parts, and without one that did not arrive', async () => {
  const Missing = lazyPart(failOnce())
  const Part = lazyPart(async () => ({ default: () => <p>the part</p> }))
  // `Missing` is only listed, not shown: its rejected preload is swallowed, so the screen still
  // loads.
  const Screen = lazyScreen(async () => ({ default: () => <Part /> }), [Missing, Part])
  await Screen.preload()
  const { container } = await render(<Screen />)
  // Read without polling: the preload has stored both components, so the first render shows them
  // with no waiting state.
  expect(container.textContent).toBe('the part')
})

test('a form opens only with the pages that tell what came of it', async () => {
  const Thanks = lazyScreen(failOnce())
  const Form = lazyScreen(async () => ({ default: () => <p>the form</p> }), [], [Thanks])
  // Unlike a part, an outcome that fails rejects the whole preload, even though the form's own
  // file has arrived.
  await expect(Form.preload()).rejects.toThrow('offline')
  // The second preload calls the loader of `Thanks` again, which now resolves. `Thanks` can then
  // render at once.
  await Form.preload()
  const { container } = await render(<Thanks />)
  expect(container.textContent).toBe('the screen')
})

test('a part that did not arrive leaves the screen alone and can be asked for again', async () => {
  const Part = lazyPart(failOnce(), { Failed: ({ onRetry }) => <button onClick={onRetry}>retry</button> })
  const screen = await render(<Part />)
  await screen.getByRole('button', { name: 'retry' }).click()
  await expect.element(screen.getByText('the screen')).toBeVisible()
})

test('a panel that did not arrive opens at the next press', async () => {
  // The two rejections are used up before the default result. The closed panel takes the first
  // when it mounts, and the first press takes the second. That failure closes the panel, and the
  // change of `isOpen` starts the third load, which succeeds.
  const load = vi
    .fn<() => Promise<{ default: (props: PanelProps) => ReactNode }>>()
    .mockResolvedValue({ default: ({ isOpen }) => isOpen && <p>the panel</p> })
    .mockRejectedValueOnce(new Error('offline'))
    .mockRejectedValueOnce(new Error('offline'))
  const Panel = lazyPart(load)
  function Opener() {
    const [isOpen, setIsOpen] = useState(false)
    return (
      <>
        <button onClick={() => setIsOpen(!isOpen)}>{isOpen ? 'close' : 'open'}</button>
        <Panel isOpen={isOpen} onOpenChange={setIsOpen} />
      </>
    )
  }
  const screen = await render(<Opener />)
  const button = screen.getByRole('button', { name: 'open' })
  await button.click()
  // The name matches only while the panel is closed, so this waits until the failed load has
  // closed it again.
  await expect.element(button).toBeVisible()
  await button.click()
  await expect.element(screen.getByText('the panel')).toBeVisible()
})
