import type { ComponentProps, SyntheticEvent } from 'react'

const stop = (event: SyntheticEvent) => event.stopPropagation()

/**
 * Draws the backdrop of a layer so that clicks, keys and form submissions inside end there. Without it they
 * would go on to whatever the layer was opened from, a tile for example.
 */
export const isolatedLayer = (overlay: ComponentProps<'div'>) => (
  <div role="presentation" {...overlay} onClick={stop} onKeyDown={stop} onSubmit={stop} />
)
