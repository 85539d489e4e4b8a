import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const ValidationInvalidIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <circle cx="12" cy="12" r="10" />
    <path d="m15 9-6 6" />
    <path d="m9 9 6 6" />
  </Strokes>,
)
