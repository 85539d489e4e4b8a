/*
 * Binds a select to a field of react-hook-form. The form holds only the option's value: on render
 * it is looked up among the options to find the selected one, and a choice goes the other way,
 * into the form and then to the caller's `onChange`.
 */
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

export function HookFormSelect<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
  Option extends SelectOption,
>({ control, name, rules, defaultValue, onChange, ...select }: HookFormSelectProps<Values, Name, Option>) {
  const { field, fieldState, formState } = useController({ control, name, rules, defaultValue })
  // `isDirty` compares with the default value, so going back to that value makes it false again.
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
        // The form comes first, so a caller's handler that reads the form finds the new value.
        field.onChange(option.value)
        return onChange?.(option)
      }}
      hasError={Boolean(error)}
      // Before the first change or submit, an invalid field is marked but shows no message.
      message={(isDirty || formState.isSubmitted) && error?.message}
    />
  )
}
