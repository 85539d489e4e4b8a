/*
 * Connects `Input` to a field of react-hook-form. The form supplies value, error and ref; text and
 * blur events go to the form first and then to the caller. The form's error message takes
 * precedence over the caller's `statusMessage`, while either side can set the error state.
 */
import { useController, type FieldPath, type FieldValues, type UseControllerProps } from 'react-hook-form'
import { partId } from '@/helpers/partId'
import { Input, type InputProps } from './Input'

export type FormFieldProps<Values extends FieldValues, Name extends FieldPath<Values>> = Pick<
  UseControllerProps<Values, Name>,
  'control' | 'name' | 'rules' | 'defaultValue'
>

export type HookFormInputProps<Values extends FieldValues, Name extends FieldPath<Values>> = FormFieldProps<
  Values,
  Name
> &
  Omit<InputProps, 'name' | 'value' | 'inputRef'>

export function HookFormInput<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  defaultValue,
  onInputChange,
  onBlur,
  'data-testid': testId,
  ...input
}: HookFormInputProps<Values, Name>) {
  const { field, fieldState } = useController({ control, name, rules, defaultValue })
  const { error } = fieldState

  return (
    <Input
      {...input}
      required={input.required || (rules && 'required' in rules)}
      hasError={Boolean(error) || input.hasError}
      statusMessage={error?.message || input.statusMessage}
      name={field.name}
      value={field.value ?? ''}
      inputRef={field.ref}
      onInputChange={text => {
        field.onChange(text)
        onInputChange?.(text)
      }}
      onBlur={() => {
        // Marks the field as touched, and validates it if the form's mode asks for that on blur.
        field.onBlur()
        onBlur?.()
      }}
      data-testid={partId(testId, 'hook')}
    />
  )
}
