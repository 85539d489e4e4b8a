/*
 * Draws a thumbs-up as one closed path, with fill and stroke both following the current text
 * colour.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const LikeIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path
      d="M15 5.88 14 10h5.83a2 2 0 0 1 1.92 2.56l-2.33 8A2 2 0 0 1 17.5 22H4a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h2.76a2 2 0 0 0 1.79-1.11L12 2a3.13 3.13 0 0 1 3 3.88z"
      fill="currentColor"
    />
  </LineArt>,
)
