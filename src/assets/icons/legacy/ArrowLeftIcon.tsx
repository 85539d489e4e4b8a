import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const ArrowLeftIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="m12 19-7-7 7-7" />
    <path d="M19 12H5" />
  </Strokes>,
)
