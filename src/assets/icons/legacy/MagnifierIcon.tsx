/*
 * Draws a magnifier with a plus inside.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * The handle starts on the rim: 11 + 8 × 0.707 is about 16.65.
 */
export const MagnifierIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <circle cx={11} cy={11} r={8} />
    <line x1={21} x2={16.65} y1={21} y2={16.65} />
    <line x1={11} x2={11} y1={8} y2={14} />
    <line x1={8} x2={14} y1={11} y2={11} />
  </LineArt>,
)
