/*
 * Draws the Spanish flag's stripes; the yellow band takes half the height, 16 of 32.
 */
import { drawing, frame } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'

export const ESFlagIcon = withIconAria(
  drawing(
    frame(40, 32),
    <>
      <rect width={40} height={32} rx={4} fill="#AA151B" />
      <path fill="#F1BF00" d="M0 8h40v16H0z" />
    </>,
  ),
)
