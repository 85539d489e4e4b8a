/*
 * Chooses between a text area held by react-hook-form and a plain one, depending on `control`. In
 * the bound case typed text goes into the form first and then to the caller, and the form's error
 * sets both the error state and the comment.
 */
import { useController, type FieldPath, type FieldPathValue, type FieldValues } from 'react-hook-form'
import type { FormFieldProps } from '@/components/atoms/Input/HookFormInput'
import { Textarea, type TextareaProps } from '@/components/atoms/Textarea/Textarea'

type BoundTextareaProps<Values extends FieldValues, Name extends FieldPath<Values>> = Omit<
  FormFieldProps<Values, Name>,
  'defaultValue'
> &
  Omit<TextareaProps, 'name'>

/** `value` is only the initial value; the form holds the current one. */
function BoundTextarea<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  value,
  onChange,
  ...textarea
}: BoundTextareaProps<Values, Name>) {
  const { field, fieldState } = useController({
    control,
    name,
    rules,
    defaultValue: value as FieldPathValue<Values, Name> | undefined,
  })
  // A field without a value yet gets an empty string, which keeps the text area controlled.
  return (
    <Textarea
      {...textarea}
      name={name}
      ref={field.ref}
      value={field.value ?? ''}
      hasError={Boolean(fieldState.error)}
      comment={fieldState.error?.message}
      onBlur={field.onBlur}
      onChange={(event, text) => {
        field.onChange(text)
        onChange?.(event, text)
      }}
    />
  )
}

/** A text area of a form; without `control`, a plain `Textarea`. */
export function HookFormTextarea<Values extends FieldValues, Name extends FieldPath<Values>>(
  props: BoundTextareaProps<Values, Name> | ({ control?: undefined; rules?: undefined } & TextareaProps),
) {
  // The form hook sits in a component of its own, since hooks must not be called conditionally.
  if (props.control) return <BoundTextarea {...props} />
  // Takes both names out, so that they do not reach `Textarea` as props.
  const { control: _control, rules: _rules, ...textarea } = props
  return <Textarea {...textarea} />
}
