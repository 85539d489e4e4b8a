/*
 * Checks the table in a real browser: opening rows by mouse and keyboard, placeholders while pages
 * load, requests for further pages, and the layout in narrow windows. The tests share two rows and
 * two columns, and those that depend on the width set the viewport before they render.
 */
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Table } from './Table'

const columns = [
  { header: 'Request', accessorKey: 'id' as const },
  { header: 'Status', accessorKey: 'status' as const },
]
const rows = [
  { id: 'SR-1', status: 'Open' },
  { id: 'SR-2', status: 'Closed' },
]
const noResult = page.getByText('Your selection did not return any result.')

test.each([
  ['a click', 1, () => page.getByText('SR-2').click()],
  ['Enter', 1, () => userEvent.keyboard('{Tab}{ArrowDown}{Enter}')],
  ['Space', 1, () => userEvent.keyboard('{Tab}{ArrowDown} ')],
  ['another key', 0, () => userEvent.keyboard('{Tab}{ArrowDown}x')],
])('%s opens a row %i times', async (_how, times, press) => {
  const onRowClick = vi.fn()
  await render(<Table data={rows} columns={columns} onRowClick={onRowClick} />)
  await press()
  // For one press the expected calls are [[rows[1]]], so the arrow key must have moved the focus
  // from the first row to the second. For none the list must be empty.
  expect(onRowClick.mock.calls).toEqual(Array.from({ length: times }, () => [rows[1]]))
})

test('rows make room for placeholders only while the first page loads', async () => {
  await page.viewport(1280, 800)
  const { rerender } = await render(<Table data={rows} columns={columns} isLoading />)
  // The head lies outside the body with this test id, so the four rows are placeholders alone.
  expect(page.getByTestId('table-loading').getByRole('row').elements()).toHaveLength(4)
  await expect.element(page.getByText('SR-1')).not.toBeInTheDocument()

  await rerender(<Table data={rows} columns={columns} isLoading isFetchingNextPage />)
  // One row of the head, two of data and four placeholders make 7.
  expect(page.getByRole('row').elements()).toHaveLength(1 + rows.length + 4)
  await expect.element(page.getByText('SR-1')).toBeVisible()

  await expect.element(noResult).not.toBeInTheDocument()
  await rerender(<Table data={[]} columns={columns} />)
  await expect.element(noResult).toBeVisible()
})

test('the end of the table asks for more whenever a page has come, as long as there is more', async () => {
  const onInfiniteScroll = vi.fn()
  const props = { data: rows, columns, onInfiniteScroll }
  const { rerender } = await render(<Table {...props} hasMoreItems />)
  await expect.poll(() => onInfiniteScroll).toHaveBeenCalledTimes(1)
  // Loading switches the trigger off and the next render switches it on again, which leads to the
  // second call.
  await rerender(<Table {...props} hasMoreItems isLoading isFetchingNextPage />)
  await rerender(<Table {...props} hasMoreItems />)
  await expect.poll(() => onInfiniteScroll).toHaveBeenCalledTimes(2)

  await rerender(<Table {...props} hasMoreItems isLoading isFetchingNextPage />)
  await rerender(<Table {...props} />)
  // Polling can't prove that a call stays away, so the test gives it 200 ms to come.
  await new Promise(resolve => setTimeout(resolve, 200))
  expect(onInfiniteScroll).toHaveBeenCalledTimes(2)
})

test('on a narrow window every value but the first names its column', async () => {
  await page.viewport(700, 800)
  await render(<Table data={rows} columns={columns} />)
  await expect.element(page.getByTestId('table-row-0')).toHaveTextContent('SR-1Status: Open')
})

test('rows far below have their true height, also on a narrow window', async () => {
  await page.viewport(390, 800)
  const many = Array.from({ length: 300 }, (_, index) => ({ id: `SR-${index}`, status: 'Open' }))
  await render(<Table data={many} columns={columns} />)
  const table = page.getByRole('grid').element()
  await Promise.all(table.getAnimations({ subtree: true }).map(({ finished }) => finished))
  const rows = page.getByRole('row').elements()
  // The first row belongs to the head, so index 1 is the first row of data.
  expect(rows.at(-1)!.clientHeight).toBe(rows[1]!.clientHeight)
})
