/*
 * Draws a framed picture with a ring for the sun, two hills along the bottom and a dot at upper
 * right.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const EditionImageIcon = drawing(
  square(32),
  <LineArt weight={2} paint="currentColor" dot={[22.5, 11.5]}>
    <rect x={4} y={5} width={24} height={22} rx={3} />
    <circle cx={11.5} cy={12.5} r={2.5} />
    <path d="m5 24 5.6-5.6a2 2 0 0 1 2.8 0L17 22l3.6-3.6a2 2 0 0 1 2.8 0L28 23" />
  </LineArt>,
)
