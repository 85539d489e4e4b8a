import type { Label } from '@/helpers/hooks/useLabel'

interface FieldConfig {
  required?: boolean
  defaultValue?: unknown
}

/** The starting value of each configured field: the given one, else the field's default. */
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

/** A copy of the values without the blanks around their texts, at any depth. */
export const trimFormValues = <Values>(values: Values) => trimDeep(values) as Values

/** The rules of a field that must hold more than blanks. */
export function getRequiredFieldRules(name: string, label: Label) {
  const message = label('Ref: Input required', { replace: { input_name: name } })
  return {
    required: message,
    validate: {
      whitespace: (value: unknown) => typeof value !== 'string' || value.trim() !== '' || message,
    },
  }
}

/** Asks each field whether it is filled, and names those that are not. */
export function checkRequiredFields(fields: Record<string, () => boolean>) {
  const missingInfo = Object.keys(fields).filter(name => !fields[name]?.())
  return { isValid: missingInfo.length === 0, missingInfo }
}
