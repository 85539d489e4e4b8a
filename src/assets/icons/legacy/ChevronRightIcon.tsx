import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const ChevronRightIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="m9 18 6-6-6-6" />
  </Strokes>,
)
