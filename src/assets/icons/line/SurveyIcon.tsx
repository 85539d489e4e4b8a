/*
 * Outlines a ticked clipboard; the board's path stays open between x 8 and 16, where the clip's
 * rectangle closes the gap.
 */
import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const SurveyIcon = withIconAria(
  drawing(
    square(24),
    <LineArt weight={1.5} paint="currentColor">
      <rect width={8} height={4} x={8} y={2} rx={1} ry={1} />
      <path d="M16 4h2a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h2" />
      <path d="m9 14 2 2 4-4" />
    </LineArt>,
  ),
)
