import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const NavArrowRightIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[4.75, 12]}>
    <path d="M8.5 12H20M14 6l6 6-6 6" />
  </LineArt>,
)
