import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const MoreIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <circle cx="12" cy="12" r="1" />
    <circle cx="12" cy="5" r="1" />
    <circle cx="12" cy="19" r="1" />
  </Strokes>,
)
