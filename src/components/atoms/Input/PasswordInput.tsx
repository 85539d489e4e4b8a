/*
 * Wraps HookFormInput as a password field and adds a strength check to whatever rules the caller
 * passes. The merged rules go both to the input and to useController, which supplies the value and
 * dirty state that PasswordValidation needs to judge the checklist. With the checklist off, the
 * same check reports its failure as a message instead.
 */
import { useId } from 'react'
import { useController, type FieldPath, type FieldValues, type Validate } from 'react-hook-form'
import { InputType } from '@/config/constants'
import { partId } from '@/helpers/partId'
import type { LabelledInputProps } from './EmailInput'
import { HookFormInput } from './HookFormInput'
import styles from './PasswordInput.module.css'
import { getFailingRules } from './passwordRules'
import { PasswordValidation } from './PasswordValidation'

type PasswordInputProps<Values extends FieldValues, Name extends FieldPath<Values>> = LabelledInputProps<
  Values,
  Name
> & {
  /** Shows the checklist of password rules instead of error messages. */
  extendedValidation?: boolean
}

export function PasswordInput<Values extends FieldValues, Name extends FieldPath<Values>>({
  labelFunc: label = key => key,
  extendedValidation = true,
  rules: callerRules,
  'data-testid': testId,
  ...input
}: PasswordInputProps<Values, Name>) {
  const { control, name, defaultValue } = input
  const rulesId = useId()
  const strengthMessage = extendedValidation ? '' : label('Ref: Input password error strength')
  const requiredMessage = extendedValidation ? '' : label('Password is required')

  // An empty value passes, which leaves emptiness to the required rule. React Hook Form treats a
  // returned string as a failure, so a weak password blocks the submit even where the checklist
  // stands in for the message.
  const isStrong: Validate<string, Values> = value =>
    !value || getFailingRules(value).length === 0 || strengthMessage
  const callerCheck = callerRules?.validate
  // The order matters: the caller's rules may replace the required rule, but validate comes last
  // and is merged, so they can't drop the strength check. A single function gets a key of its own,
  // and an object of checks is spread.
  const rules = {
    ...('required' in input && { required: { value: true, message: requiredMessage } }),
    ...callerRules,
    validate: {
      ...(typeof callerCheck === 'function' ? { callerCheck } : callerCheck),
      isStrong,
    },
  }

  const { field, fieldState } = useController({ control, name, defaultValue, rules })

  return (
    <div className={styles.password}>
      <HookFormInput
        inputType={InputType.PASSWORD}
        {...input}
        rules={rules}
        aria-describedby={extendedValidation ? rulesId : undefined}
        data-testid={partId(testId, 'password')}
      />
      {extendedValidation && (
        <PasswordValidation
          id={rulesId}
          value={field.value}
          isEvaluated={fieldState.isDirty}
          label={label}
          data-testid={partId(testId, 'password-validation')}
        />
      )}
    </div>
  )
}
