/*
 * Draws a root box linked to two children.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * Branches meet the child boxes at mid-height, for example 10 + 4.5 / 2 = 12.25.
 */
export const FileTreeIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <rect x={3} y={3} width={9} height={5} rx={1} />
    <rect x={13} y={10} width={8} height={4.5} rx={1} />
    <rect x={13} y={17} width={8} height={4.5} rx={1} />
    <path d="M6 8v9.25a2 2 0 0 0 2 2h5M6 12.25h7" />
  </LineArt>,
)
