import type { Label } from '@/helpers/hooks/useLabel'

interface FieldConfig {
  required?: boolean
  defaultValue?: unknown
}

/** The initial value of each configured field: the given one, or else the field's `defaultValue`. */
export const getDefaultFormValues = <Name extends string>(
  config: Record<Name, FieldConfig>,
  values: Record<string, unknown> = {},
) =>
  Object.fromEntries(
    (Object.entries(config) as [Name, FieldConfig][]).map(([name, { defaultValue }]) => [
      name,
      Object.hasOwn(values, name) ? values[name] : defaultValue,
    ]),
  ) as Record<Name, unknown>

const isPlainObject = (value: unknown): value is Record<string, unknown> =>
  Object.prototype.toString.call(value) === '[object Object]'

function trimDeep(value: unknown): unknown {
  if (typeof value === 'string') return value.trim()
  if (Array.isArray(value)) return value.map(trimDeep)
  if (isPlainObject(value))
    return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, trimDeep(entry)]))
  return value
}

/** Trims all strings in the values, at any depth. */
export const trimFormValues = <Values>(values: Values) => trimDeep(values) as Values

/** Validation rules of a required field; white space alone counts as empty. */
export function getRequiredFieldRules(name: string, label: Label) {
  const message = label('Ref: Input required', { replace: { input_name: name } })
  return {
    required: message,
    validate: {
      whitespace: (value: unknown) => typeof value !== 'string' || value.trim() !== '' || message,
    },
  }
}

/**
 * Takes a function for each field that tells whether it is filled; `missingInfo` has the names of those that are not.
 */
export function checkRequiredFields(fields: Record<string, () => boolean>) {
  const missingInfo = Object.keys(fields).filter(name => !fields[name]?.())
  return { isValid: missingInfo.length === 0, missingInfo }
}
