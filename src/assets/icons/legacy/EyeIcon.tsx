/*
 * Draws an eye from one closed lid outline and a radius 3 circle at the centre.
 */
import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const EyeIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M2.062 12.348a1 1 0 0 1 0-.696 10.75 10.75 0 0 1 19.876 0 1 1 0 0 1 0 .696 10.75 10.75 0 0 1-19.876 0" />
    <circle cx="12" cy="12" r="3" />
  </Strokes>,
)
