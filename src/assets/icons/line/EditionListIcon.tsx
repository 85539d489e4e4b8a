/*
 * Draws a three-row list with hollow bullets, in a fixed dark blue that doesn't follow the text
 * colour.
 */
import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const EditionListIcon = withIconAria(
  drawing(
    square(32),
    <LineArt weight={2} paint="#131A46">
      <circle cx={6} cy={8} r={2} />
      <circle cx={6} cy={16} r={2} />
      <circle cx={6} cy={24} r={2} />
      <path d="M13 8h14M13 16h14M13 24h14" />
    </LineArt>,
  ),
)
