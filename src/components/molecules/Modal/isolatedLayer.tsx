import type { ComponentProps, KeyboardEvent, SyntheticEvent } from 'react'

const stop = (event: SyntheticEvent) => event.stopPropagation()

/** Tab has to reach react-aria's focus trap, which keeps the focus inside the layer. */
const stopKey = (event: KeyboardEvent) => {
  if (event.key !== 'Tab') stop(event)
}

/**
 * The backdrop of a modal or alert. It stops clicks, keys and form submissions, which React would otherwise pass on to
 * the component that renders the modal, such as a clickable tile.
 */
export const isolatedLayer = (overlay: ComponentProps<'div'>) => (
  <div role="presentation" {...overlay} onClick={stop} onKeyDown={stopKey} onSubmit={stop} />
)
