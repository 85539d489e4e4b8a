/*
 * Draws a funnel as one closed outline, with a dot falling below the spout at y 21.5.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const FilterIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[12, 21.5]}>
    <path d="M4 3.5h16a1 1 0 0 1 .8 1.6L14.5 12.5v3.7a1 1 0 0 1-.5.9l-3 1.7a1 1 0 0 1-1.5-.9v-5.4L3.2 5.1A1 1 0 0 1 4 3.5z" />
  </LineArt>,
)
