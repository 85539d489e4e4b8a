/*
 * Draws two overlapping chat bubbles.
 */
import { drawing } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * The rear outline is left open where the front bubble covers it, so no lines cross.
 */
export const ChatIcon = drawing(
  { viewBox: '0 0 24 24' },
  <LineArt weight={1.5} paint="currentColor" dot={[17.25, 15.5]}>
    <path d="M16 6V4a2 2 0 0 0-2-2H4a2 2 0 0 0-2 2v10.3a.7.7 0 0 0 1.2.5L5 13" />
    <path d="M20 9a2 2 0 0 1 2 2v10.3a.7.7 0 0 1-1.2.5L18 19h-8a2 2 0 0 1-2-2v-6a2 2 0 0 1 2-2z" />
    <path d="M12 12.5h6M12 15.5h2.5" />
  </LineArt>,
)
