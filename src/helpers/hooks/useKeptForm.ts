/*
 * Connects a form to input that outlives it: kept entries fill the form at the start, and each
 * change of its values flows back.
 */
import { type DefaultValues, type FieldValues, useForm, type UseFormProps } from 'react-hook-form'
import { useFormChanges } from './useFormChanges'
import { useKeptInput } from './useKeptInput'

/**
 * The match ignores case, so `newPassword` is dropped, too.
 */
const withoutPasswords = <Values extends FieldValues>(values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([name]) => !/password/i.test(name))) as Partial<Values>

/** `useForm` with `useKeptInput`. Fields whose name contains "password" are not kept. */
export function useKeptForm<Values extends FieldValues>(
  path: string,
  { mode, defaultValues }: { mode: UseFormProps['mode']; defaultValues: Values },
) {
  const input = useKeptInput<Values>(path)
  // Kept entries come last to win over the defaults.
  const form = useForm<Values>({
    mode,
    defaultValues: { ...defaultValues, ...input.entries } as DefaultValues<Values>,
  })
  useFormChanges(form, values => input.change(withoutPasswords(values)))
  return { form, input }
}
