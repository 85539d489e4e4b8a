/*
 * Paints blue and red side bands over a white rounded rectangle, whose uncovered middle third, x
 * 13.33 to 26.67, becomes the white band.
 */
import { drawing, frame } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'

export const FRFlagIcon = withIconAria(
  drawing(
    frame(40, 32),
    <>
      <rect width={40} height={32} rx={4} fill="#fff" />
      <path fill="#002654" d="M13.3313 0v32H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z" />
      <path fill="#CE1126" d="M26.6688 0v32H36a4 4 0 0 0 4-4V4a4 4 0 0 0-4-4z" />
    </>,
  ),
)
