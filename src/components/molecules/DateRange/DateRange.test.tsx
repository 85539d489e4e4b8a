/*
 * Drives the date range picker in a real browser, through a small page that stores the range as
 * strings and feeds it back. The tests cover picking a new range, validating with one marked day,
 * and closing the modal without validating. The time zone is overridden for the whole run. Each
 * test sets its viewport before rendering, because the width decides whether the button shows its
 * text and how many months are visible.
 */
import { useState } from 'react'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { cdp, page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { formatDayBoundary } from '@/helpers/dateTime'
import { useLabel } from '@/helpers/hooks/useLabel'
import { DateRange } from './DateRange'

interface BrowserSession {
  send: (method: string, params: object) => Promise<unknown>
}

/**
 * Sent over the Chrome DevTools Protocol, so the tests need a browser that supports it.
 */
const setTimeZone = (timezoneId: string) =>
  (cdp() as unknown as BrowserSession).send('Emulation.setTimezoneOverride', { timezoneId })

const button = page.getByTestId('date-range-button')
/**
 * The comma stands between the weekday and the day, so that "5 March 2024" does not also match "25
 * March 2024".
 */
const day = (name: string) => page.getByRole('button', { name: new RegExp(`, ${name}`) })
const validate = page.getByTestId('date-range-validate-btn')

/** Keeps the range as strings, as a page does in its URL. */
function Requests({
  start,
  end,
  onChange,
}: {
  start?: string
  end?: string
  onChange?: (from: Date | null, to: Date | null) => void
}) {
  const [range, setRange] = useState({ start, end })
  return (
    <DateRange
      label={useLabel()}
      languageCode="en-GB"
      currentDateRangeIso={[range.start, range.end]}
      onChange={([from, to]) => {
        onChange?.(from, to)
        setRange({
          start: from ? formatDayBoundary(from, false) : undefined,
          end: to ? formatDayBoundary(to, true) : undefined,
        })
      }}
    />
  )
}

// In time zones behind UTC, midnight UTC is still the previous day.
beforeAll(() => setTimeZone('America/Los_Angeles'))
afterAll(() => setTimeZone(''))

test('the button and the marked days follow the range of the page', async () => {
  await page.viewport(1280, 800)
  await render(<Requests start="2024-03-05T00:00:00.000Z" end="2024-03-20T23:59:59.999Z" />)
  await expect.element(button).toHaveTextContent('05 Mar - 20 Mar')
  await button.click()
  await expect.element(day('5 March 2024')).toHaveAttribute('data-selection-start')
  await expect.element(day('20 March 2024')).toHaveAttribute('data-selection-end')

  // The later day is pressed first, yet the range comes out in calendar order. Both days are
  // visible without paging, as the wide viewport shows March and April side by side.
  await day('8 April 2024').click()
  await day('11 March 2024').click()
  await validate.click()
  await expect.element(button).toHaveTextContent('11 Mar - 08 Apr')
})

test('one marked day makes a range, also after a look at the days around it', async () => {
  await page.viewport(1280, 800)
  await render(<Requests start="2024-03-05T00:00:00.000Z" />)
  await expect.element(button).toHaveTextContent(/^05 Mar$/)
  await button.click()
  await day('12 March 2024').click()
  // Hovering stretches the calendar's highlight to 25 March, but only pressed days are reported,
  // so 12 March stays the one marked day.
  await day('25 March 2024').hover()
  await validate.click()
  await expect.element(button).toHaveTextContent(/^12 Mar$/)
})

test('a range that was only marked is forgotten, and the shortcuts apply at once', async () => {
  await page.viewport(700, 800)
  const onChange = vi.fn()
  // Neither string is a date, so both ends are read as null.
  await render(<Requests start="nonsense" end="undefined" onChange={onChange} />)
  await expect.element(button).toHaveTextContent('All dates')
  await button.click()
  await expect.element(validate).toHaveAttribute('aria-disabled', 'true')
  // Picked by position, because a calendar without a value opens at the current month.
  await page.getByRole('gridcell').getByRole('button').nth(10).click()
  await expect.element(validate).toHaveAttribute('aria-disabled', 'false')
  await page.getByRole('button', { name: 'close' }).click()
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  expect(onChange).not.toHaveBeenCalled()

  // Opening copies the applied range again, so the mark made before closing is gone.
  await button.click()
  await expect.element(validate).toHaveAttribute('aria-disabled', 'true')
  await page.getByTestId('date-range-modal-today').click()
  await expect.element(button).toHaveTextContent('Today')
  await button.click()
  await page.getByTestId('date-range-modal-all-dates').click()
  expect(onChange).toHaveBeenLastCalledWith(null, null)
})
