import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const MinusSignIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M5 12h14" />
  </Strokes>,
)
