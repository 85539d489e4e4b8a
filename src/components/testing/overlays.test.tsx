/*
 * Checks how steps through the browser's history close what lies on top of a page.
 * `openListInDialog` builds a history with the form in the middle and opens a list within a
 * dialog; the tests then step back or forward and expect the list to close before the dialog,
 * while the address stays the same. The last test covers `useInnerBack` by itself, with Escape as
 * the request to close.
 */
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Select } from '@/components/atoms/Select/Select'
import { Modal } from '@/components/molecules/Modal/Modal'
import { history } from '@/helpers/history'
import { useInnerBack } from '@/helpers/hooks/useInnerBack'

const cities = ['Paris', 'London'].map(city => ({ value: city, label: city }))
const field = page.getByRole('combobox', { name: 'City' })
const list = page.getByRole('listbox')
const dialog = page.getByRole('dialog', { name: 'Filters' })

/**
 * Resolves after two `popstate` events, one for the step and one for its undoing. A step that
 * nothing blocks fires just one, and the wait would not end.
 */
const move = async (steps: number) => {
  window.history.go(steps)
  // A blocked step is undone, which is a step of its own.
  for (let count = 0; count < 2; count++)
    await new Promise(resolve => window.addEventListener('popstate', resolve, { once: true }))
}

async function openListInDialog() {
  // Leaves "/events" behind the form and "/next" ahead of it, so that a step in either direction
  // has an entry to go to.
  for (const path of ['/events', '/form', '/next']) history.push(path)
  history.goBack()
  // Going back takes effect later, and the dialog must not be opened before the form's entry is
  // the current one.
  await expect.poll(() => history.location.pathname).toBe('/form')
  await render(
    <Modal isOpen title="Filters">
      <Select label="City" options={cities} />
    </Modal>,
  )
  await field.click()
  await expect.element(list).toBeVisible()
}

test.each([
  ['back', -1],
  ['forward', 1],
])('going %s closes a list in a dialog first, then the dialog', async (_way, steps) => {
  await openListInDialog()
  await move(steps)
  await expect.element(list).not.toBeInTheDocument()
  await expect.element(dialog).toBeVisible()
  // Focus returns to the field that opened the list, so keyboard users keep their place in the
  // dialog.
  await expect.element(field).toHaveFocus()

  await move(steps)
  await expect.element(dialog).not.toBeInTheDocument()
  expect(window.location.pathname).toBe('/form')
})

test('two quick steps back close both', async () => {
  await openListInDialog()
  // Both steps are requested before the first takes effect, so `move`, which waits for each to be
  // undone, would not test this.
  window.history.back()
  window.history.back()
  await expect.element(list).not.toBeInTheDocument()
  await expect.element(dialog).not.toBeInTheDocument()
  await expect.poll(() => window.location.pathname).toBe('/form')
  // The app's own record of the location must agree with the address bar once all steps are
  // undone.
  expect(history.location.pathname).toBe('/form')
})

test('on Android, where a step back from a tab’s first page is a request to close, it goes back inside the page', async () => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('Mozilla/5.0 (Linux; Android 16)')
  const goBack = vi.fn()
  function Step({ isInner }: { isInner: boolean }) {
    useInnerBack(isInner, goBack)
    return null
  }
  const { rerender } = await render(<Step isInner />)
  // On a desk, the same request comes from Escape.
  for (const times of [1, 2]) {
    // Pressed twice, as the hook must be ready for another request after it has handled the first.
    await userEvent.keyboard('{Escape}')
    await expect.poll(() => goBack).toHaveBeenCalledTimes(times)
  }
  // With nothing inner left to go back from, a further Escape must not reach `goBack`, so the
  // count stays at 2.
  await rerender(<Step isInner={false} />)
  await userEvent.keyboard('{Escape}')
  expect(goBack).toHaveBeenCalledTimes(2)
})
