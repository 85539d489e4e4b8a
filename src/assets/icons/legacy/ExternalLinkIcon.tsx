/*
 * Draws an arrow leaving a box whose outline is open at the top right corner.
 */
import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const ExternalLinkIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M15 3h6v6" />
    <path d="M10 14 21 3" />
    <path d="M18 13v6a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2h6" />
  </Strokes>,
)
