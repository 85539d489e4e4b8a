import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { Strokes } from '../Strokes'

export const User24Icon = withIconAria(
  drawing(
    square(24),
    <Strokes weight={1.5} paint="currentColor">
      <path d="M19 21v-2a4 4 0 0 0-4-4H9a4 4 0 0 0-4 4v2" />
      <circle cx="12" cy="7" r="4" />
    </Strokes>,
  ),
)
