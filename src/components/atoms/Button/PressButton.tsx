import { createContext, type ComponentProps, type PointerEvent, use } from 'react'

type NativeButtonProps = ComponentProps<'button'>

/** What a part of a page gives the button to do that stands in it, such as opening its menu. */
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
 * The browser's own button. It tells the style sheet of the pointer as the controls' library does, whose own button
 * would cost the first screen and every list dear.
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
