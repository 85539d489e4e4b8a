/*
 * Draws the German flag.
 */
import { drawing, frame } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'

/**
 * Black and gold thirds cover a full red base, so element order matters; 32 / 3 gives 10.67.
 */
export const DEFlagIcon = withIconAria(
  drawing(
    frame(40, 32),
    <>
      <rect width={40} height={32} rx={4} fill="#DD0000" />
      <path fill="#000" d="M0 10.67V4a4 4 0 0 1 4-4h32a4 4 0 0 1 4 4v6.67z" />
      <path fill="#FFCC00" d="M0 21.33V28a4 4 0 0 0 4 4h32a4 4 0 0 0 4-4v-6.67z" />
    </>,
  ),
)
