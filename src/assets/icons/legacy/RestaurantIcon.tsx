/*
 * Draws a fork on the left and a knife on the right, as open strokes.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const RestaurantIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M3 2v7c0 1.1.9 2 2 2h4a2 2 0 0 0 2-2V2" />
    <path d="M7 2v20" />
    <path d="M21 15V2a5 5 0 0 0-5 5v6c0 1.1.9 2 2 2zm0 0v7" />
  </LineArt>,
)
