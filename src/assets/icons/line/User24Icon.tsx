/*
 * Outlines a head and shoulders; the right shoulder stops near (19.8, 18.2), and the dot at (20,
 * 21) finishes it.
 */
import { drawing } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const User24Icon = withIconAria(
  drawing(
    { viewBox: '0 0 24 24' },
    <LineArt weight={1.5} paint="currentColor" dot={[20, 21]}>
      <circle cx={12} cy={7.5} r={4} />
      <path d="M4 21v-1.5A4.5 4.5 0 0 1 8.5 15h7a4.5 4.5 0 0 1 4.3 3.2" />
    </LineArt>,
  ),
)
