import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const EditingListULIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M3 5h.01" />
    <path d="M3 12h.01" />
    <path d="M3 19h.01" />
    <path d="M8 5h13" />
    <path d="M8 12h13" />
    <path d="M8 19h13" />
  </Strokes>,
)
