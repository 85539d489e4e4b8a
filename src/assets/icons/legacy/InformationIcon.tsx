/*
 * Draws a ringed letter i; the dot at y 8 tops the stem.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const InformationIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[12, 8]}>
    <circle cx={12} cy={12} r={10} />
    <path d="M12 16.5V12" />
  </LineArt>,
)
