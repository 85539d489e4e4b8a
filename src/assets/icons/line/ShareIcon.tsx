/*
 * Links three circles of radius 3 with lines that end on their edges, so moving a circle means
 * recalculating the line ends too.
 */
import { drawing, square } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { LineArt } from '../LineArt'

export const ShareIcon = withIconAria(
  drawing(
    square(24),
    <LineArt weight={1.5} paint="currentColor">
      <circle cx={18} cy={5} r={3} />
      <circle cx={6} cy={12} r={3} />
      <circle cx={18} cy={19} r={3} />
      <line x1={8.59} x2={15.42} y1={13.51} y2={17.49} />
      <line x1={15.41} x2={8.59} y1={6.51} y2={10.49} />
    </LineArt>,
  ),
)
