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

/** The props that `Checkbox` and `Radio` share. All others are passed to the native input. */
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
 * The props of a native checkbox or radio input. It is uncontrolled, because the browser also changes a radio button
 * when another one of its group is chosen; a new value of `checked` still takes effect.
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
