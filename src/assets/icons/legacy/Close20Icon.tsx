import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const Close20Icon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M18 6 6 18" />
    <path d="m6 6 12 12" />
  </Strokes>,
)
