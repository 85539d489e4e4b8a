export interface SelectOption {
  value: string | number
  label: string
  disabled?: boolean
  /** Class name of the option in the open list. */
  className?: string
}

/** The value of an option, or the option itself. */
export type SelectValue<Option> = string | number | Option | null | undefined

/** A number also matches an option that has it as a string, but a string never matches a number. */
export function findSelectedOption<Option extends SelectOption>(
  options: Option[],
  value: SelectValue<Option>,
): Option | undefined {
  if (typeof value === 'string') return options.find(option => option.value === value)
  if (typeof value === 'number') return options.find(option => String(option.value) === String(value))
  return value ?? undefined
}
