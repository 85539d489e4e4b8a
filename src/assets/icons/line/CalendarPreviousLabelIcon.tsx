/*
 * Draws a left arrow, mirroring CalendarNextLabelIcon: x becomes 28 − x, so 17.5 turns into 10.5.
 */
import { drawing, frame } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const CalendarPreviousLabelIcon = withIconAria(
  drawing(
    frame(28, 22),
    <LineArt weight={2} paint="currentColor">
      <path d="M24 11H4M10.5 4.5 4 11l6.5 6.5" />
    </LineArt>,
  ),
)
