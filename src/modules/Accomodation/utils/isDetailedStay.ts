import type { DetailedStay, Stay } from '../types/stay'

/** Whether the stay has the details that the list lacks, such as its room and actions. */
export const isDetailedStay = (stay: Stay | undefined): stay is DetailedStay =>
  stay !== undefined && 'action' in stay
