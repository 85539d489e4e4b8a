/*
 * Draws a building with windows and a door.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * The ground line stops at x 19, leaving a gap before the dot at 21.75.
 */
export const BuildingIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[21.75, 21]}>
    <path d="M5 21V5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16" />
    <path d="M2.5 21h16.5" />
    <path d="M9 7.25h.5M14.5 7.25h.5M9 10.75h.5M14.5 10.75h.5M9 14.25h.5M14.5 14.25h.5" />
    <path d="M10 21v-2a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v2" />
  </LineArt>,
)
