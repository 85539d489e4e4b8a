/*
 * Draws a disc with a cross cut out.
 */
import { drawing, square } from '@/assets/drawing'
import { Solid } from '../Solid'

/**
 * The cross winds against the disc, which makes it a hole under nonzero filling.
 */
export const ClearIcon = drawing(
  square(24),
  <Solid
    paint="currentColor"
    d="M12 3a9 9 0 1 1 0 18a9 9 0 1 1 0 -18ZM12 13.06L14.44 15.5A0.75 0.75 0 0 0 15.5 14.44L13.06 12L15.5 9.56A0.75 0.75 0 0 0 14.44 8.5L12 10.94L9.56 8.5A0.75 0.75 0 0 0 8.5 9.56L10.94 12L8.5 14.44A0.75 0.75 0 0 0 9.56 15.5Z"
  />,
)
