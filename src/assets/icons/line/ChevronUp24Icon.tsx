import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { Strokes } from '../Strokes'

export const ChevronUp24Icon = withIconAria(
  drawing(
    square(24),
    <Strokes weight={1.5} paint="currentColor">
      <path d="m18 15-6-6-6 6" />
    </Strokes>,
  ),
)
