import { createContext, type ComponentProps, type PointerEvent, use } from 'react'

type NativeButtonProps = ComponentProps<'button'>

/** Lets a wrapper add behaviour to a button that it gets as `children`, such as opening a menu or a file picker. */
export const ButtonTask = createContext<Pick<NativeButtonProps, 'onClick' | 'aria-expanded'>>({})

const mark = (name: string, isOn: boolean) => (event: PointerEvent<HTMLElement>) =>
  event.currentTarget.toggleAttribute(name, isOn && event.pointerType === 'mouse')

const setHovered = mark('data-hovered', true)
const release = (event: PointerEvent<HTMLElement>) => event.currentTarget.removeAttribute('data-pressed')
const press = (event: PointerEvent<HTMLElement>) => event.currentTarget.toggleAttribute('data-pressed', true)

function leave(event: PointerEvent<HTMLElement>) {
  event.currentTarget.removeAttribute('data-hovered')
  release(event)
}

/**
 * A native button with the attributes `data-hovered` and `data-pressed`, as react-aria's button has them for style
 * sheets. That one would be too large for the first screen, and too slow for long lists.
 */
export function PressButton({ onClick, ...props }: NativeButtonProps) {
  const { onClick: doTask, ...state } = use(ButtonTask)
  return (
    <button
      type="button"
      onPointerEnter={setHovered}
      onPointerLeave={leave}
      onPointerDown={press}
      onPointerUp={release}
      onPointerCancel={leave}
      onClick={event => {
        onClick?.(event)
        doTask?.(event)
      }}
      {...state}
      {...props}
    />
  )
}
