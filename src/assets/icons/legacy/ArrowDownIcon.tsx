import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const ArrowDownIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="m6 9 6 6 6-6" />
  </Strokes>,
)
