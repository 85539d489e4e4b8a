/*
 * Checks in a real browser how the modal closes, what it keeps from the page around it and where
 * the focus goes. Each test renders its own modal titled "Filters", so one shared locator finds
 * the dialog by its accessible name. The ways of closing share one table: a different action per
 * row, then the same two checks, that the dialog leaves the document and that `onDismiss` is
 * called once.
 */
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Alert } from '@/components/molecules/Alert/Alert'
import { AlertPortal } from '@/components/molecules/Alert/AlertPortal'
import { history } from '@/helpers/history'
import { Modal } from './Modal'

const dialog = page.getByRole('dialog', { name: 'Filters' })

/**
 * The step back has to close the modal and nothing more: `/events` is pushed while the modal is
 * open, and the path must still be `/events` after the step.
 */
async function stepBack() {
  history.push('/events')
  history.goBack()
  // The browser takes the step later, so a listener added after `goBack` still catches it. Without
  // the wait, the path would be checked before anything had happened.
  await new Promise(resolve => window.addEventListener('popstate', resolve, { once: true }))
  expect(history.location.pathname).toBe('/events')
}

test.each([
  ['Escape', {}, () => userEvent.keyboard('{Escape}')],
  ['Escape, though not its backdrop', { backdropDismiss: false }, () => userEvent.keyboard('{Escape}')],
  ['its close button', {}, () => page.getByTestId('filters-button-close').click()],
  [
    'its back button',
    { leftButtonGoBack: true },
    () => page.getByRole('button', { name: 'go back button' }).click(),
  ],
  ['a step back', {}, stepBack],
  ['its backdrop', {}, () => userEvent.click(document.body, { position: { x: 5, y: 5 }, force: true })],
])('a modal closes by %s and says so once', async (_how, props, close) => {
  const onDismiss = vi.fn()
  await render(<Modal isOpen title="Filters" onDismiss={onDismiss} data-testid="filters" {...props} />)
  await expect.element(dialog).toHaveAttribute('aria-modal', 'true')
  await close()
  await expect.element(dialog).not.toBeInTheDocument()
  // The call comes from the cleanup of the sheet, so it is polled for.
  await expect.poll(() => onDismiss).toHaveBeenCalledOnce()
})

test('a press on the backdrop of a modal that must be answered does nothing', async () => {
  await render(<Modal isOpen title="Filters" backdropDismiss={false} />)
  await expect.element(dialog).toBeVisible()
  // The position is near the corner, outside the dialog. `force` is needed because the backdrop
  // covers the body, and the press lands on whatever is on top there.
  await userEvent.click(document.body, { position: { x: 5, y: 5 }, force: true })
  await expect.element(dialog).toBeVisible()
})

test('keys and clicks inside never reach what the modal was opened from', async () => {
  const onTilePress = vi.fn()
  await render(
    <div role="presentation" onClick={onTilePress} onKeyDown={onTilePress}>
      <Modal isOpen title="Filters">
        <input aria-label="Search" />
      </Modal>
    </div>,
  )
  await page.getByLabelText('Search').click()
  // The space and Enter are the keys that would press a tile.
  await userEvent.keyboard('a b{Enter}')
  expect(onTilePress).not.toHaveBeenCalled()
})

test('the Tab key goes round in a modal', async () => {
  await render(
    <>
      <button>Outside</button>
      <Modal isOpen title="Filters">
        <input aria-label="Search" />
      </Modal>
    </>,
  )
  await page.getByLabelText('Search').click()
  // The field is the last stop in the dialog, so the next one is the close button at its start,
  // not the button outside. The hidden title has a `tabIndex` of -1 and is passed over.
  await userEvent.tab()
  await expect.element(dialog.getByRole('button', { name: 'close' })).toHaveFocus()
})

test('the title gets the focus after a while, but never from a field in use', async () => {
  await render(
    <Modal isOpen title="Filters">
      <input aria-label="Search" />
    </Modal>,
  )
  await expect.poll(() => document.activeElement?.textContent).toBe('Filters')
  await page.getByLabelText('Search').click()
  // This is longer than the sheet's delay of 1000 ms, so another move of the focus would show by
  // now.
  await new Promise(resolve => setTimeout(resolve, 1100))
  expect(document.activeElement).toBe(page.getByLabelText('Search').element())
})

test('an alert over an open modal takes typing, and leaves the modal open', async () => {
  const onRename = vi.fn()
  function Page() {
    const [isAsking, setIsAsking] = useState(false)
    return (
      <>
        <AlertPortal />
        <Modal isOpen title="Filters">
          <button onClick={() => setIsAsking(true)}>Rename</button>
        </Modal>
        <Alert
          isOpen={isAsking}
          onDismiss={() => setIsAsking(false)}
          inputs={[{ name: 'title' }]}
          buttons={[{ text: 'Save', handler: onRename }]}
        />
      </>
    )
  }
  await render(<Page />)
  await page.getByRole('button', { name: 'Rename' }).click()
  const alert = page.getByRole('alertdialog')
  await userEvent.type(alert.getByRole('textbox', { name: 'title' }), 'Lunch')
  await alert.getByRole('button', { name: 'Save' }).click()
  expect(onRename).toHaveBeenCalledWith({ title: 'Lunch' })
  // Save also closes the alert, through `onDismiss`, while the modal below keeps its own state.
  await expect.element(alert).not.toBeInTheDocument()
  await expect.element(dialog).toBeVisible()
})
