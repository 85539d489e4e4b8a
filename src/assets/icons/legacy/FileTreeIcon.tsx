import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const FileTreeIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M8 5h13" />
    <path d="M13 12h8" />
    <path d="M13 19h8" />
    <path d="M3 10a2 2 0 0 0 2 2h3" />
    <path d="M3 5v12a2 2 0 0 0 2 2h3" />
  </Strokes>,
)
