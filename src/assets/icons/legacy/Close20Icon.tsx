/*
 * Draws a cross centred on y 13, the middle of its 26-high viewBox.
 */
import { drawing } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const Close20Icon = drawing(
  { width: 20, height: 20, viewBox: '0 0 24 26' },
  <LineArt weight={1.5} paint="currentColor">
    <path d="m6 7 12 12M18 7 6 19" />
  </LineArt>,
)
