/*
 * Takes a form with one required select through a whole course in the browser: invalid but silent
 * at first, explained after a failed submit, then sent with a choice. Each step builds on the
 * state the previous one left.
 */
import { useEffect } from 'react'
import { useForm } from 'react-hook-form'
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Button } from '@/components/atoms/Button/Button'
import { Form } from '@/components/atoms/Form/Form'
import { HookFormSelect } from './HookFormSelect'

const rooms = [{ value: 'r1', label: 'Room 1' }]

test('a missing choice is marked at first, explained after sending, and stored by its value', async () => {
  const onSent = vi.fn()
  function RoomForm() {
    const { control, handleSubmit, trigger } = useForm({ defaultValues: { room: '' } })
    // Validates on mount, so that the field has an error before any input; otherwise the first
    // `aria-invalid` check would have nothing to find.
    useEffect(() => void trigger(), [trigger])
    return (
      <Form onSubmit={handleSubmit(values => onSent(values))}>
        <HookFormSelect
          control={control}
          name="room"
          label="Room"
          options={rooms}
          rules={{ required: 'Room is required' }}
        />
        <Button type="submit">Send</Button>
      </Form>
    )
  }
  await render(<RoomForm />)
  const field = page.getByRole('combobox', { name: 'Room *' })
  const message = page.getByText('Room is required')
  const send = page.getByRole('button', { name: 'Send' })

  await expect.element(field).toHaveAttribute('aria-invalid', 'true')
  await expect.element(message).not.toBeInTheDocument()
  await send.click()
  await expect.element(message).toBeVisible()
  await expect.element(field).toHaveAccessibleDescription('Room is required')

  await field.click()
  await page.getByRole('option', { name: 'Room 1' }).click()
  await send.click()
  // react-hook-form validates asynchronously before it calls the handler, hence the poll. The form
  // holds the option's value `r1`, not its label.
  await expect.poll(() => onSent).toHaveBeenCalledWith({ room: 'r1' })
})
