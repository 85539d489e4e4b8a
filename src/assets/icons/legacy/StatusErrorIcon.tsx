/*
 * Draws a ring with one slash starting on the rim: 12 − 10 × 0.707 is about 4.929.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const StatusErrorIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <circle cx={12} cy={12} r={10} />
    <path d="M4.929 4.929 19.07 19.071" />
  </LineArt>,
)
