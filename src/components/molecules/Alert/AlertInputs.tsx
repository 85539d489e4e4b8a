/*
 * Renders the alert's fields as controlled inputs whose values and changes are keyed by `name`.
 * Names must be unique within an alert, or two fields would share a value and a React key.
 */
import { Input, type InputProps } from '@/components/atoms/Input/Input'
import type { InputType } from '@/config/constants'

export interface AlertInput {
  /** Also the key of the field's value. */
  name: string
  type?: InputType
  autocomplete?: string
  placeholder?: string
  /**
   * Spread last, so these replace any prop set before them, even `value` and `onInputChange`.
   */
  attributes?: Partial<InputProps>
}

interface AlertInputsProps {
  inputs: AlertInput[]
  values: Record<string, string>
  onChange: (name: string, value: string) => void
  testId: string
}

export const AlertInputs = ({ inputs, values, onChange, testId }: AlertInputsProps) =>
  inputs.map(({ name, type, autocomplete, placeholder = name, attributes }, index) => (
    <Input
      key={name}
      name={name}
      inputType={type}
      autocomplete={autocomplete}
      placeholder={placeholder}
      data-testid={`${testId}-${name}`}
      takesFocus={index === 0}
      value={values[name]}
      onInputChange={value => onChange(name, value)}
      {...attributes}
    />
  ))
