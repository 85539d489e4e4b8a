import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const NavigatorMenuIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M4 5h16" />
    <path d="M4 12h16" />
    <path d="M4 19h16" />
  </Strokes>,
)
