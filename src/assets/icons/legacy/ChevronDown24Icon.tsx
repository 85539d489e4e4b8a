/*
 * Draws a down chevron, passing a viewBox but no width or height.
 */
import { drawing } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const ChevronDown24Icon = drawing(
  { viewBox: '0 0 24 24' },
  <LineArt weight={1.5} paint="currentColor">
    <path d="m6 9.5 6 6 6-6" />
  </LineArt>,
)
