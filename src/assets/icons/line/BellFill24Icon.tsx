/*
 * Draws a filled bell with its highlight cut out by opposite winding.
 */
import { drawing } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { Solid } from '../Solid'

/**
 * The top ring is a bare circle with no stroke colour of its own; it shows only if an ancestor
 * supplies one.
 */
export const BellFill24Icon = withIconAria(
  drawing(
    { viewBox: '0 0 24 24', fill: undefined },
    <>
      <circle cx={12} cy={3.25} r={1.25} fill="none" strokeWidth={1.5} />
      <Solid d="M12 4.5A6.5 6.5 0 0 0 5.5 11c0 3-.8 4.3-2 5.6a.8.8 0 0 0 .6 1.4h15.8a.8.8 0 0 0 .6-1.4c-1.2-1.3-2-2.6-2-5.6A6.5 6.5 0 0 0 12 4.5zM7.88 10.99A4.13 4.13 0 0 1 10.82 7.1A.63 .63 0 0 1 11.18 8.3A2.88 2.88 0 0 0 9.12 11.01A.63 .63 0 0 1 7.88 10.99ZM8.5 13a.75 .75 0 1 1 0 1.5a.75 .75 0 1 1 0 -1.5ZM9 20h6a3.3 3.3 0 0 1-6 0z" />
    </>,
  ),
)
