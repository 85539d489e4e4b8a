import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const NavArrowRightIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M5 12h14" />
    <path d="m12 5 7 7-7 7" />
  </Strokes>,
)
