/*
 * Draws a head and shoulders in a circle, in the current text colour.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * The shoulders end on the circle: 5² + 8.662² is about 10².
 */
export const AccountIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <circle cx={12} cy={12} r={10} />
    <circle cx={12} cy={10} r={3} />
    <path d="M7 20.662V19a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v1.662" />
  </LineArt>,
)
