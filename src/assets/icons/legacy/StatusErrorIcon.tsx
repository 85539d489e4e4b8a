import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const StatusErrorIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <circle cx="12" cy="12" r="10" />
    <path d="M4.929 4.929 19.07 19.071" />
  </Strokes>,
)
