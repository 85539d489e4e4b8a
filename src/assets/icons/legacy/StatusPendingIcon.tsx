/*
 * Draws an hourglass.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * Both bulbs meet at 12, 12, so moving one neck means moving the other; the dot is sand in the
 * lower bulb.
 */
export const StatusPendingIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor" dot={[12, 18.5]}>
    <path d="M5 22h14" />
    <path d="M5 2h14" />
    <path d="M17 22v-4.172a2 2 0 0 0-.586-1.414L12 12l-4.414 4.414A2 2 0 0 0 7 17.828V22" />
    <path d="M7 2v4.172a2 2 0 0 0 .586 1.414L12 12l4.414-4.414A2 2 0 0 0 17 6.172V2" />
  </LineArt>,
)
