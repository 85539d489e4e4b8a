/*
 * Draws an up arrow rising from a tray; the shaft's top is the arrowhead's tip.
 */
import { drawing, square } from '@/assets/drawing'
import { Strokes } from '../Strokes'

export const UploadIcon = drawing(
  square(24),
  <Strokes weight={1.5} paint="currentColor">
    <path d="M12 3v12" />
    <path d="m17 8-5-5-5 5" />
    <path d="M21 15v4a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-4" />
  </Strokes>,
)
