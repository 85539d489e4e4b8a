import {
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentProps,
  type MouseEvent,
} from 'react'
import { generateUniqueId } from '@/helpers/generateUniqueId'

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

/**
 * The native input of a checkbox or radio button. It keeps its state by itself, as a radio button also changes when
 * its neighbour is chosen, and follows `checked` when that changes.
 */
export function useCheckedInput(
  type: 'checkbox' | 'radio',
  { id, value, checked = false, inputRef, onClick, onChange, ...native }: CheckedInputProps,
) {
  const input = useRef<HTMLInputElement>(null)
  useImperativeHandle(inputRef, () => input.current as HTMLInputElement, [])
  useLayoutEffect(() => {
    if (input.current) input.current.checked = checked
  }, [checked])
  const [ownId] = useState(() => `${type}-${generateUniqueId()}`)

  return {
    ...native,
    ref: input,
    type,
    id: id ?? ownId,
    value,
    defaultChecked: checked,
    onClick: (event: MouseEvent<HTMLInputElement>) =>
      onClick?.(event, { value, checked: event.currentTarget.checked }),
    onChange: (event: { target: HTMLInputElement }) => onChange?.(event, value),
  }
}
