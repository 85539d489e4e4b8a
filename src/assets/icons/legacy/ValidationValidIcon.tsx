import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const ValidationValidIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <circle cx="12" cy="12" r="10" />
    <path d="m16 9-5.5 5.5L8 12" />
  </Strokes>,
)
