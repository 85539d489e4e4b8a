import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const CheckIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M20 6 9 17l-5-5" />
  </Strokes>,
)
