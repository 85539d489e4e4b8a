/*
 * Runs `SearchBar` in a browser, because folding depends on the width of the window and closing on
 * real focus. Each test starts in a narrow window with a fresh `handleChange`, and one widens it.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { SearchBar } from './SearchBar'

/**
 * Locators search anew on each use, so they can be shared by the tests and survive the field being
 * replaced.
 */
const field = page.getByRole('searchbox', { name: 'Search' })
const opener = page.getByRole('button', { name: 'Open the search box' })
const closer = page.getByRole('button', { name: /Close the search box/ })
const filters = page.getByRole('button', { name: 'Filters' })
const right = [<button key="filters">Filters</button>]
const handleChange = vi.fn()
const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

beforeEach(async () => {
  handleChange.mockReset()
  await page.viewport(600, 800)
})

test('typing is told once it pauses', async () => {
  await renderInApp(<SearchBar handleChange={handleChange} />)
  await field.fill('s')
  await userEvent.type(field, 'oup')
  // Polls until the debounce is over. The last call is compared, not the number of calls.
  await expect.poll(() => handleChange.mock.lastCall).toEqual(['soup'])
  expect(opener.elements()).toHaveLength(0)
})

test('a folded search opens in place of its neighbours', async () => {
  await renderInApp(<SearchBar collapsible right={right} />)
  await expect.element(filters).toBeVisible()
  expect(field.elements()).toHaveLength(0)

  await opener.click()
  await expect.element(field).toHaveFocus()
  expect(filters.elements()).toHaveLength(0)
  expect(opener.elements()).toHaveLength(0)
})

test('closing a folded search forgets what was typed, told or not', async () => {
  // The debounce is long enough for the search to be closed before "soup" is reported.
  await renderInApp(<SearchBar collapsible right={right} handleChange={handleChange} debounce={200} />)
  await opener.click()
  await field.fill('soup')
  await closer.click()
  await expect.element(opener).toHaveFocus()
  // Outlasts the 200 ms debounce, so a late report of "soup" would be the last call instead of the
  // empty text.
  await pause(400)
  expect(handleChange.mock.lastCall).toEqual([''])

  await opener.click()
  await expect.element(field).toHaveValue('')
})

test('wide windows have room for all', async () => {
  await page.viewport(1024, 800)
  await renderInApp(<SearchBar collapsible right={right} />)
  await expect.element(field).toBeVisible()
  await expect.element(filters).toBeVisible()
  // Both buttons are rendered here, too, but hidden at this width, so the queries by role don't
  // find them.
  expect(opener.elements()).toHaveLength(0)
  expect(closer.elements()).toHaveLength(0)
})

test('a field that leads elsewhere reacts like a button', async () => {
  const press = vi.fn()
  await renderInApp(
    <>
      <SearchBar handleKeyDown={press} />
      <button>Next</button>
    </>,
  )
  field.element().focus()
  // The letters are ignored because `handleKeyDown` makes the field read-only, and Enter alone
  // counts as a press.
  await userEvent.keyboard('soup{Enter}')
  await expect.element(field).toHaveValue('')
  expect(press).toHaveBeenCalledTimes(1)
  // Tab must keep its effect, or keyboard users would be stuck in the field.
  await userEvent.tab()
  await expect.element(page.getByRole('button', { name: 'Next' })).toHaveFocus()
})
