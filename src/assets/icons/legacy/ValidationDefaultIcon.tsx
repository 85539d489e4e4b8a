import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const ValidationDefaultIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <circle cx="12" cy="12" r="10" />
  </Strokes>,
)
