/*
 * Draws a bulleted list of three rows.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'
import { Solid } from '../Solid'

/**
 * The lines are stroked and the bullets filled, hence two primitives; both share y 8, 16 and 24.
 */
export const EditingListULIcon = drawing(
  square(32),
  <>
    <LineArt weight={2} paint="currentColor">
      <path d="M12 8h15M12 16h15M12 24h15" />
    </LineArt>
    <Solid
      paint="currentColor"
      d="M6 6a2 2 0 1 1 0 4a2 2 0 1 1 0 -4ZM6 14a2 2 0 1 1 0 4a2 2 0 1 1 0 -4ZM6 22a2 2 0 1 1 0 4a2 2 0 1 1 0 -4Z"
    />
  </>,
)
