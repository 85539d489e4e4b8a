import type { KeyboardEvent, SyntheticEvent } from 'react'

const isActivationKey = (event: KeyboardEvent) => event.key === 'Enter' || event.key === ' '

/** Lets Enter and Space click an element that is no button. Keys pressed in a control inside it are not its own. */
export function clickOnActivationKey(event: KeyboardEvent<HTMLElement>) {
  if (!isActivationKey(event) || event.target !== event.currentTarget) return
  event.preventDefault()
  event.stopPropagation()
  if (!event.repeat) event.currentTarget.click()
}

const stopActivationKey = (event: KeyboardEvent) => {
  if (isActivationKey(event)) event.stopPropagation()
}

/** For an area with controls of its own: what is pressed there never activates what lies around it. */
export const ownControls = {
  onClick: (event: SyntheticEvent) => event.stopPropagation(),
  onKeyDown: stopActivationKey,
}
