/*
 * Outlines a wheeled suitcase; the base line runs from x 10 to 14, just filling the gap between
 * the wheels, which have radius 2.
 */
import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const StaysIcon = withIconAria(
  drawing(
    square(24),
    <LineArt weight={1.5} paint="currentColor">
      <path d="M6 20a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2" />
      <path d="M8 18V4a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v14" />
      <path d="M10 20h4" />
      <circle cx={16} cy={20} r={2} />
      <circle cx={8} cy={20} r={2} />
    </LineArt>,
  ),
)
