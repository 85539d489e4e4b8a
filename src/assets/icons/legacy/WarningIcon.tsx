import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const WarningIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <circle cx="12" cy="12" r="10" />
    <path d="M12 16v-4" />
    <path d="M12 8h.01" />
  </Strokes>,
)
