import { useController, type FieldPath, type FieldValues } from 'react-hook-form'
import type { FormFieldProps } from '@/components/atoms/Input/HookFormInput'
import styles from '@/components/atoms/Select/Select.module.css'
import { SelectControl, type SelectControlProps } from '@/components/atoms/Select/SelectControl'
import { findSelectedOption, type SelectOption } from '@/components/atoms/Select/selectOption'

type HookFormSelectProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
  Option extends SelectOption,
> = FormFieldProps<Values, Name> & SelectControlProps<Option>

/** A select whose chosen value lives in a form. */
export function HookFormSelect<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
  Option extends SelectOption,
>({ control, name, rules, defaultValue, onChange, ...select }: HookFormSelectProps<Values, Name, Option>) {
  const { field, fieldState, formState } = useController({ control, name, rules, defaultValue })
  const { error, isDirty } = fieldState

  return (
    <SelectControl
      {...select}
      className={styles.select}
      id={select['data-testid']}
      required={rules && 'required' in rules}
      selected={findSelectedOption(select.options, field.value)}
      inputRef={field.ref}
      onBlur={field.onBlur}
      onChange={option => {
        field.onChange(option.value)
        return onChange?.(option)
      }}
      hasError={Boolean(error)}
      // A field that nobody has touched yet shows its state, not a lecture.
      message={(isDirty || formState.isSubmitted) && error?.message}
    />
  )
}
