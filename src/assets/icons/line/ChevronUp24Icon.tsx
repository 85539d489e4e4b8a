/*
 * Draws an up chevron, the mirror of ChevronDown24Icon about y 12: 9.5 becomes 14.5.
 */
import { drawing } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const ChevronUp24Icon = withIconAria(
  drawing(
    { viewBox: '0 0 24 24' },
    <LineArt weight={1.5} paint="currentColor">
      <path d="m6 14.5 6-6 6 6" />
    </LineArt>,
  ),
)
