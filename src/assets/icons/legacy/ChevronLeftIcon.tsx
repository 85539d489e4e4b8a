import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const ChevronLeftIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="m15 18-6-6 6-6" />
  </Strokes>,
)
