/*
 * Draws a right arrow centred on y 11, the middle of its 28 by 22 frame.
 */
import { drawing, frame } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const CalendarNextLabelIcon = withIconAria(
  drawing(
    frame(28, 22),
    <LineArt weight={2} paint="currentColor">
      <path d="M4 11h20M17.5 4.5 24 11l-6.5 6.5" />
    </LineArt>,
  ),
)
