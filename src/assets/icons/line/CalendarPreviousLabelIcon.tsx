import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { Strokes } from '../Strokes'

export const CalendarPreviousLabelIcon = withIconAria(
  drawing(
    square(24),
    <Strokes weight={1.5} paint="currentColor">
      <path d="m12 19-7-7 7-7" />
      <path d="M19 12H5" />
    </Strokes>,
  ),
)
