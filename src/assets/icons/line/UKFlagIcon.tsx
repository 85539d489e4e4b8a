/*
 * Stacks the flag from back to front: blue field, white diagonals, red diagonals, white cross, red
 * cross. The order matters because the red cross, 6.4 wide, leaves about 2.1 of the 10.66-wide
 * white one showing on either side.
 */
import { drawing, frame } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'

export const UKFlagIcon = withIconAria(
  drawing(
    frame(40, 32),
    <>
      <rect width={40} height={32} rx={4} fill="#012169" />
      <path
        fill="#fff"
        d="M0 27.9 14.88 16 0 4.1V4a4 4 0 0 1 4-4h1.12L20 11.9 34.88 0H36a4 4 0 0 1 4 4v.1L25.12 16 40 27.9v.1a4 4 0 0 1-4 4h-1.12L20 20.1 5.12 32H4a4 4 0 0 1-4-4z"
      />
      <path
        fill="#C8102E"
        d="M36.54.04 18.67 14.33 20 16 1.31 1.04A4 4 0 0 0 .16 2.86l18.13 14.51L1.31 30.96a4 4 0 0 0 2.15 1l17.87-14.29L20 16l18.69 14.96a4 4 0 0 0 1.15-1.82L21.71 14.63 38.69 1.04a4 4 0 0 0-2.15-1z"
      />
      <path fill="#fff" d="M14.67 0h10.66v10.67H40v10.66H25.33V32H14.67V21.33H0V10.67h14.67z" />
      <path fill="#C8102E" d="M16.8 0h6.4v12.8H40v6.4H23.2V32h-6.4V19.2H0v-6.4h16.8z" />
    </>,
  ),
)
