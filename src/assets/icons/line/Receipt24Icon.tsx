/*
 * Outlines a receipt with a zigzag top and a curled foot; its third text line stops at x 10, and
 * the dot follows at x 13.
 */
import { drawing } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const Receipt24Icon = withIconAria(
  drawing(
    { viewBox: '0 0 24 24' },
    <LineArt weight={1.5} paint="currentColor" dot={[13, 14.5]}>
      <path d="M5 18V4.5L7 3l2 1.5L11 3l2 1.5L15 3l2 1.5V16" />
      <path d="M9 18v1a2.5 2.5 0 0 1-5 0v-1h15v1a2.5 2.5 0 0 1-2.5 2.5h-10" />
      <path d="M8.5 8.5h5M8.5 11.5h5M8.5 14.5h1.5" />
    </LineArt>,
  ),
)
