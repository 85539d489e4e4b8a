import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const AisleIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <rect width="18" height="18" x="3" y="3" rx="2" />
    <path d="M9 3v18" />
    <path d="M15 3v18" />
  </Strokes>,
)
