/*
 * Draws a filled left arrow.
 */
import { drawing } from '@/assets/drawing'
import { Solid } from '../Solid'

/**
 * The viewBox starts at y -3, so the shaft at y 7 is vertically centred.
 */
export const ArrowLeftIcon = drawing(
  { width: 20, height: 20, viewBox: '0 -3 20 20' },
  <Solid d="M8.94 1.94L3.88 7L8.94 12.06A.63 .63 0 0 1 8.06 12.94L2.56 7.44A.63 .63 0 0 1 2.56 6.56L8.06 1.06A.63 .63 0 0 1 8.94 1.94ZM3 6.38L17 6.38A.63 .63 0 0 1 17 7.63L3 7.63A.63 .63 0 0 1 3 6.38Z" />,
)
