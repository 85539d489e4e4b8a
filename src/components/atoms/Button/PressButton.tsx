import { createContext, type ComponentProps, type MouseEvent, type PointerEvent, use } from 'react'
import { ExternalLink } from '@/components/atoms/Link/ExternalLink'
import { readAddress } from '@/components/atoms/Link/readAddress'
import { RouteLink } from '@/components/atoms/Link/RouteLink'
import { isExternalUrl } from '@/helpers/misc/urls'

type NativeButtonProps = ComponentProps<'button'>

interface PressButtonProps extends NativeButtonProps {
  /** The path or external URL that a press opens. Makes the button a link, for the browser and for screen readers. */
  to?: string | undefined
}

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
export function PressButton({ to, onClick, ...props }: PressButtonProps) {
  const { onClick: doTask, ...state } = use(ButtonTask)
  const allProps = {
    onPointerEnter: setHovered,
    onPointerLeave: leave,
    onPointerDown: press,
    onPointerUp: release,
    onPointerCancel: leave,
    onClick: (event: MouseEvent<HTMLButtonElement>) => {
      onClick?.(event)
      doTask?.(event)
    },
    ...state,
    ...props,
  }
  const address = to && readAddress(to)
  if (address) {
    const Link = isExternalUrl({ to: address }) ? ExternalLink : RouteLink
    return <Link {...(allProps as object)} to={address} />
  }
  return <button type="button" {...allProps} />
}
