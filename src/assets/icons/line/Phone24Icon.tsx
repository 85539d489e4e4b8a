/*
 * Draws a handset with two signal arcs centred near the dot; the 32-unit viewBox takes weight 2
 * because 2/32 equals 1.5/24, the relative line thickness of the 24-unit icons drawn at 1.5.
 */
import { drawing } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const Phone24Icon = withIconAria(
  drawing(
    { viewBox: '0 0 32 32' },
    <LineArt weight={2} paint="currentColor" dot={[17.25, 14.75]}>
      <path d="M17.33 2.67a12 12 0 0 1 12 12" />
      <path d="M17.33 8a6.67 6.67 0 0 1 6.67 6.67" />
      <path d="M18.44 22.09a1.33 1.33 0 0 0 1.62 -0.4l0.47 -0.62A2.67 2.67 0 0 1 22.67 20h4a2.67 2.67 0 0 1 2.67 2.67v4a2.67 2.67 0 0 1 -2.67 2.67A24 24 0 0 1 2.67 5.33a2.67 2.67 0 0 1 2.67 -2.67h4a2.67 2.67 0 0 1 2.67 2.67v4a2.67 2.67 0 0 1 -1.07 2.13l-0.62 0.47a1.33 1.33 0 0 0 -0.39 1.64 18.67 18.67 0 0 0 8.52 8.51" />
    </LineArt>,
  ),
)
