/*
 * Checks in a browser when and how the date and time field reports a choice. The first test closes
 * the picker while a typed time is still waiting to be reported, the second follows a day from the
 * placeholder to the field's text, and the third uses the device's time input. Times are reported
 * as strings, days as Date objects.
 */
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { bridge } from '@/native'
import { DateTime, DateTimeType } from './DateTime'

const field = page.getByTestId('date-time')
const morning = new Date(2024, 2, 14, 9, 30)

/**
 * A caller that closes the picker from its own footer. It resets the flag on dismissal, because
 * only a change to true closes the modal and a second closing would otherwise do nothing.
 */
function ArrivalTime({ onChange, onDismiss }: { onChange: (time: string) => void; onDismiss: () => void }) {
  const [isClosing, setIsClosing] = useState(false)
  return (
    <DateTime
      type={DateTimeType.TIME}
      value={morning}
      modalTitle="Arrival"
      close={isClosing}
      onChange={onChange}
      onDismiss={() => {
        setIsClosing(false)
        onDismiss()
      }}
      footer={<button onClick={() => setIsClosing(true)}>Validate</button>}
    />
  )
}

test.each([
  ['a button of its caller', () => page.getByRole('button', { name: 'Validate' }).click()],
  ['the close button', () => page.getByTestId('date-time-modal-button-close').click()],
  ['Escape', () => userEvent.keyboard('{Escape}')],
])('a time typed just before %s closes the picker is not lost', async (_how, close) => {
  const onChange = vi.fn()
  const onDismiss = vi.fn()
  await render(<ArrivalTime onChange={onChange} onDismiss={onDismiss} />)
  await field.click()
  await page.getByTestId('time-picker-hours').click()
  await userEvent.keyboard('17')
  // Two digits complete the hours and the focus moves on, so the 5 lands in the minutes and gives
  // 17:05.
  await userEvent.keyboard('5')
  await close()
  await expect.poll(() => onDismiss).toHaveBeenCalledOnce()
  expect(onChange).toHaveBeenLastCalledWith('17:05')

  // The field opens again, so the closing flag of the footer button has not kept the modal shut.
  await field.click()
  await expect.element(page.getByTestId('time-picker')).toBeVisible()
})

test('a day field shows its pattern until a day is picked, which closes the calendar', async () => {
  const onChange = vi.fn()
  function Field() {
    const [day, setDay] = useState<Date>()
    // The minimum far ahead makes the empty calendar open at March 2100. Its day can be picked
    // even though the minimum is at 9:30 and the picked day is midnight.
    return (
      <DateTime
        value={day}
        minDate={new Date(2100, 2, 14, 9, 30)}
        format="DD/MM/YYYY"
        onChange={picked => {
          onChange(picked)
          setDay(picked)
        }}
      />
    )
  }
  await render(<Field />)
  await expect.element(field).toHaveTextContent('DD/MM/YYYY')
  await field.click()
  await page.getByRole('button', { name: 'March 14, 2100' }).click()
  await expect.element(field).toHaveTextContent('14/03/2100')
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  expect(onChange).toHaveBeenCalledExactlyOnceWith(new Date(2100, 2, 14))
})

test('on a phone the device asks for the time, and the last choice is reported once', async () => {
  vi.spyOn(bridge, 'isNative').mockReturnValue(true)
  const onChange = vi.fn()
  await render(<DateTime type={DateTimeType.TIME} value={morning} onChange={onChange} />)
  const input = page.getByTestId('invisible-time-input')
  await input.fill('13:00')
  await input.fill('14:30')
  // The second choice has replaced the first and restarted the delay, so 13:00 is never reported.
  expect(onChange).not.toHaveBeenCalled()
  await expect.poll(() => onChange).toHaveBeenCalledExactlyOnceWith('14:30')
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
})
