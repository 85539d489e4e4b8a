import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const PlusSignIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M5 12h14" />
    <path d="M12 5v14" />
  </Strokes>,
)
