/*
 * Shows a bitmap instead of vector paths, clipped to 4px rounded corners.
 */
import { drawing, square } from '@/assets/drawing'
import picture from './fitnessTracker.png'

export const FitbitIcon = drawing(
  square(72),
  <image href={picture} width={72} height={72} style={{ clipPath: 'inset(0 round 4px)' }} />,
)
