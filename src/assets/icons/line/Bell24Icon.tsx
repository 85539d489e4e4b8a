/*
 * Draws an outlined bell with a highlight arc and a dot below it.
 */
import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

/**
 * No paint is given here, unlike most stroked icons, so the colour is left to LineArt.
 */
export const Bell24Icon = withIconAria(
  drawing(
    square(24),
    <LineArt weight={1.5} dot={[8.5, 13.75]}>
      <circle cx={12} cy={3.25} r={1.25} />
      <path d="M12 4.5A6.5 6.5 0 0 0 5.5 11c0 3-.8 4.3-2 5.6a.8.8 0 0 0 .6 1.4h15.8a.8.8 0 0 0 .6-1.4c-1.2-1.3-2-2.6-2-5.6A6.5 6.5 0 0 0 12 4.5zM9.8 21a2.5 2.5 0 0 0 4.4 0M8.5 11A3.5 3.5 0 0 1 11 7.7" />
    </LineArt>,
  ),
)
