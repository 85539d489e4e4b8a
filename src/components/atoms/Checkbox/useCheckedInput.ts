import { useState, type ComponentProps, type MouseEvent } from 'react'
import { generateUniqueId } from '@/helpers/generateUniqueId'
import { useSyncedState } from '@/helpers/hooks/useSyncedState'

type NativeProps = Omit<ComponentProps<'input'>, 'value' | 'onClick' | 'onChange' | 'ref'>

/** What checkboxes and radio buttons take alike; anything else goes to the native input. */
export interface CheckedInputProps extends NativeProps {
  value?: string | number
  inputRef?: ComponentProps<'input'>['ref']
  inputLabel?: string
  onClick?: (
    event: MouseEvent<HTMLInputElement>,
    detail: { value?: string | number; checked: boolean },
  ) => void
  onChange?: (event: { target: HTMLInputElement }, value?: string | number) => void
  'data-testid'?: string
}

/** The native input of a checkbox or radio button, with its own state that follows `checked`. */
export function useCheckedInput(
  type: 'checkbox' | 'radio',
  { id, value, checked = false, inputRef, onClick, onChange, ...native }: CheckedInputProps,
) {
  const [isChecked, setIsChecked] = useSyncedState(checked)
  const [ownId] = useState(() => `${type}-${generateUniqueId()}`)

  return {
    ...native,
    ref: inputRef,
    type,
    id: id ?? ownId,
    value,
    checked: isChecked,
    onClick: (event: MouseEvent<HTMLInputElement>) => {
      const { checked } = event.currentTarget
      setIsChecked(checked)
      onClick?.(event, { value, checked })
    },
    onChange: (event: { target: HTMLInputElement }) => onChange?.(event, value),
  }
}
