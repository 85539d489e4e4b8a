import type { KeyboardEvent, SyntheticEvent } from 'react'

const isActivationKey = (event: KeyboardEvent) => event.key === 'Enter' || event.key === ' '

/** Makes Enter and Space click an element that is not a button. Keys pressed in a control inside it are ignored. */
export function clickOnActivationKey(event: KeyboardEvent<HTMLElement>) {
  if (!isActivationKey(event) || event.target !== event.currentTarget) return
  event.preventDefault()
  event.stopPropagation()
  if (event.repeat) return
  const { ctrlKey, metaKey, shiftKey } = event
  const click = new MouseEvent('click', { bubbles: true, cancelable: true, ctrlKey, metaKey, shiftKey })
  event.currentTarget.dispatchEvent(click)
}

const stopActivationKey = (event: KeyboardEvent) => {
  if (isActivationKey(event)) event.stopPropagation()
}

/**
 * Props for an area with controls of its own inside a clickable element: clicks and keys there don't activate that
 * element.
 */
export const ownControls = {
  onClick: (event: SyntheticEvent) => event.stopPropagation(),
  onKeyDown: stopActivationKey,
}
