/*
 * Renders the calendar in a real browser and finds its parts by their accessible names, so labels,
 * limits and focus are tested along with the picked date. The panel is loaded lazily, so even the
 * first check after a render has to wait, which `expect.element` does by retrying. Months count
 * from zero here: `new Date(2024, 2, 14)` is March 14.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Calendar } from './Calendar'

/**
 * Matches a part of the label, so a weekday before the date does no harm. "March 4, 2024" still
 * doesn't match March 14.
 */
const day = (name: string) => page.getByRole('button', { name })

test('days follow the limits and rules of the caller', async () => {
  const onChange = vi.fn()
  await render(
    <Calendar
      value={new Date(2024, 2, 14)}
      minDate={new Date(2024, 2, 5, 17)}
      maxDate={new Date(2024, 3, 2)}
      tileDisabled={({ date, view }) => view === 'month' && date.getDate() === 20}
      tileClassName={({ date }) => (date.getDate() === 21 ? 'highlighted' : null)}
      onChange={onChange}
    />,
  )
  await expect.element(day('March 14, 2024')).toHaveAttribute('data-selected')
  await expect.element(day('March 4, 2024')).toHaveAttribute('aria-disabled', 'true')
  await expect.element(day('March 20, 2024')).toHaveAttribute('aria-disabled', 'true')
  await expect.element(day('March 21, 2024')).toHaveClass('highlighted')
  await expect.element(page.getByRole('button', { name: 'Previous Month' })).toBeDisabled()
  // `minDate` is 17:00 on this day, yet the day can be picked: the month view cuts limits to whole
  // days. The result is local midnight, even though that is earlier than the limit.
  await day('March 5, 2024').click()
  expect(onChange).toHaveBeenCalledExactlyOnceWith(new Date(2024, 2, 5))

  await page.getByRole('button', { name: 'Next Month' }).click()
  await expect.element(day('April 3, 2024')).toHaveAttribute('aria-disabled', 'true')
})

test('the calendar turns to the day that its caller chooses', async () => {
  const screen = await render(<Calendar value={new Date(2024, 2, 14)} />)
  await page.getByRole('button', { name: 'Next Month' }).click()
  // An equal time in a new `Date` object is no new choice, so the calendar stays in April.
  await screen.rerender(<Calendar value={new Date(2024, 2, 14)} />)
  await expect.element(day('April 14, 2024')).toBeVisible()
  await screen.rerender(<Calendar value={new Date(2024, 11, 24)} />)
  await expect.element(day('December 24, 2024')).toHaveAttribute('data-selected')
})

test('the title leads to the wider views as far as the caller allows, and its tiles lead back', async () => {
  await render(<Calendar value={new Date(2024, 2, 14)} minDetail="decade" maxDate={new Date(2026, 5, 1)} />)
  await page.getByRole('button', { name: 'March 2024' }).click()
  // Must be exact, since the label of each month tile, such as "March 2024", contains the year
  // too.
  await page.getByRole('button', { name: '2024', exact: true }).click()
  await expect.element(page.getByRole('button', { name: '2027' })).toBeDisabled()
  // In the widest view the title is plain text. The only button that matches is therefore the
  // tile, not a title that spans 2020 to 2029.
  await expect.element(page.getByRole('button', { name: '2020' })).not.toHaveTextContent('2029')
  await page.getByRole('button', { name: '2026' }).click()
  await expect.element(page.getByRole('button', { name: 'July 2026' })).toBeDisabled()
  await page.getByRole('button', { name: 'February 2026' }).click()
  await expect.element(day('February 1, 2026')).toHaveFocus()
})

// The Thai calendar is 543 years ahead, so 2024 reads 2567. French writes months in small letters;
// the capital in "Mars" comes from `formatMonth`.
test.each([
  ['th-TH', '15', '2567'],
  ['fr-FR', '15', 'Mars 2024'],
  ['keys', '15', 'March 2024'],
])('in %s the same day is picked, whatever calendar people use there', async (locale, date, title) => {
  const onChange = vi.fn()
  await render(<Calendar value={new Date(2024, 2, 14)} locale={locale} onChange={onChange} />)
  await expect.element(page.getByText(title).first()).toBeVisible()
  await page.getByText(date, { exact: true }).click()
  expect(onChange).toHaveBeenCalledExactlyOnceWith(new Date(2024, 2, 15))
})
