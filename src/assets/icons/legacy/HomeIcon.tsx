/*
 * Draws a house outline with a door open at the floor line and a dot in the gable above it.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const HomeIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[12, 8.5]}>
    <path d="M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8" />
    <path d="M3 10a2 2 0 0 1 .709-1.528l7-6a2 2 0 0 1 2.582 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z" />
  </LineArt>,
)
