import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { Strokes } from '../Strokes'

export const ArrowRight24Icon = withIconAria(
  drawing(
    square(24),
    <Strokes weight={1.5} paint="currentColor">
      <path d="M5 12h14" />
      <path d="m12 5 7 7-7 7" />
    </Strokes>,
  ),
)
