export interface SelectOption {
  value: string | number
  label: string
  disabled?: boolean
  /** Added to the option in the open list. */
  className?: string
}

/** What a select's value may be: that of an option, or the option itself. */
export type SelectValue<Option> = string | number | Option | null | undefined

/** A number also finds the option that writes it as text, but not the other way round. */
export function findSelectedOption<Option extends SelectOption>(
  options: Option[],
  value: SelectValue<Option>,
): Option | undefined {
  if (typeof value === 'string') return options.find(option => option.value === value)
  if (typeof value === 'number') return options.find(option => String(option.value) === String(value))
  return value ?? undefined
}
