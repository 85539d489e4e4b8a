/*
 * Draws two arrows chasing round a circle; one is the other turned 180 degrees about 12, 12, so
 * edit them together.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const RefreshIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M3 12a9 9 0 0 1 9-9 9.75 9.75 0 0 1 6.74 2.74L21 8" />
    <path d="M21 3v5h-5" />
    <path d="M21 12a9 9 0 0 1-9 9 9.75 9.75 0 0 1-6.74-2.74L3 16" />
    <path d="M8 16H3v5" />
  </LineArt>,
)
