import type { DetailedStay, Stay } from '../types/stay'

/** Whether more is known of the stay than a list tells: its room, and what can be done about it. */
export const isDetailedStay = (stay: Stay | undefined): stay is DetailedStay =>
  stay !== undefined && 'action' in stay
