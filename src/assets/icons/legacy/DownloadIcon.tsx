import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const DownloadIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M12 15V3" />
    <path d="M21 15v4a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-4" />
    <path d="m7 10 5 5 5-5" />
  </Strokes>,
)
