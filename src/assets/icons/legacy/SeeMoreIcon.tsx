import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const SeeMoreIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <circle cx="12" cy="12" r="10" />
    <path d="m10 8 4 4-4 4" />
  </Strokes>,
)
