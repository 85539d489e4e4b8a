/*
 * Runs PasswordInput inside a real form in the browser and checks how its strength check, the
 * caller's rules and the checklist work together. SignUp supplies the form and a submit button, so
 * a test fills the field, sends the form and looks at the error, the rule list or the onSent mock.
 */
import { useForm } from 'react-hook-form'
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Button } from '@/components/atoms/Button/Button'
import { Form } from '@/components/atoms/Form/Form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { PasswordInput } from './PasswordInput'

/**
 * Leaving extendedValidation out hands undefined on, so PasswordInput falls back to its default
 * and shows the checklist.
 */
function SignUp({ onSent, extendedValidation }: { onSent: () => void; extendedValidation?: boolean }) {
  const { control, handleSubmit } = useForm({ defaultValues: { password: '' } })
  return (
    <Form onSubmit={handleSubmit(onSent)}>
      <PasswordInput
        control={control}
        name="password"
        inputLabel="Password"
        rules={getRequiredFieldRules('Password', key => key)}
        extendedValidation={extendedValidation}
        data-testid="new"
      />
      <Button type="submit">Send</Button>
    </Form>
  )
}

const field = page.getByRole('textbox', { name: 'Password' })
/**
 * Queries anew on each call, because the rule items are judged again while the test types.
 */
const rules = () => page.getByTestId('new-password-validation-rule').elements()

test("the caller's rules and the strength rule both count", async () => {
  const onSent = vi.fn()
  await render(<SignUp onSent={onSent} />)
  const send = page.getByRole('button', { name: 'Send' })

  await send.click()
  await expect.element(page.getByText('Ref: Input required')).toBeVisible()

  // Passes the required rule and lacks only a special character, so nothing but the strength rule
  // can hold back onSent here.
  await userEvent.fill(field, 'abcd1234')
  await send.click()
  await expect.element(field).toHaveAttribute('aria-invalid', 'true')
  expect(onSent).not.toHaveBeenCalled()

  await userEvent.fill(field, 'abcd1234-')
  await send.click()
  // The form validates asynchronously before it calls onSent, hence the poll.
  await expect.poll(() => onSent).toHaveBeenCalledOnce()
})

test('the checklist judges the password once it is typed, in words too', async () => {
  await render(<SignUp onSent={() => undefined} />)
  // Reads the hidden state word at the start of each item. An item that isn't judged yet has no
  // such word and gives undefined.
  const judge = () => rules().map(rule => /^(Wrong|Correct)/.exec(rule.textContent ?? '')?.[0])
  expect(judge()).toEqual([undefined, undefined, undefined, undefined])
  await userEvent.fill(field, 'abcd1234')
  await expect.poll(judge).toEqual(['Correct', 'Correct', 'Correct', 'Wrong'])
})

test('without the checklist the field itself says what a password needs', async () => {
  await render(<SignUp onSent={() => undefined} extendedValidation={false} />)
  await userEvent.fill(field, 'weak')
  await page.getByRole('button', { name: 'Send' }).click()
  await expect.element(page.getByText('Ref: Input password error strength')).toBeVisible()
  expect(rules()).toEqual([])
})
