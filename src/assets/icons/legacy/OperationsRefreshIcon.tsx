import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const OperationsRefreshIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M21 12a9 9 0 1 1-9-9c2.52 0 4.93 1 6.74 2.74L21 8" />
    <path d="M21 3v5h-5" />
  </Strokes>,
)
