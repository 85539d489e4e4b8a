import type { ComponentProps, KeyboardEvent, SyntheticEvent } from 'react'

const stop = (event: SyntheticEvent) => event.stopPropagation()

/** The Tab key goes on to those who lead it from the layer's last control to its first. */
const stopKey = (event: KeyboardEvent) => {
  if (event.key !== 'Tab') stop(event)
}

/**
 * Draws the backdrop of a layer so that clicks, keys and form submissions inside end there. Without it they
 * would go on to whatever the layer was opened from, a tile for example.
 */
export const isolatedLayer = (overlay: ComponentProps<'div'>) => (
  <div role="presentation" {...overlay} onClick={stop} onKeyDown={stopKey} onSubmit={stop} />
)
