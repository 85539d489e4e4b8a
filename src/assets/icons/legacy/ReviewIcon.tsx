/*
 * Draws a speech bubble holding a heart.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * The bubble's tail is part of its closed outline at lower left; the heart is a separate path, so
 * either can be moved alone.
 */
export const ReviewIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M22 17a2 2 0 0 1-2 2H6.828a2 2 0 0 0-1.414.586l-2.202 2.202A.71.71 0 0 1 2 21.286V5a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2z" />
    <path d="M7.5 9.5c0 .687.265 1.383.697 1.844l3.009 3.264a1.14 1.14 0 0 0 .407.314 1 1 0 0 0 .783-.004 1.14 1.14 0 0 0 .398-.31l3.008-3.264A2.77 2.77 0 0 0 16.5 9.5 2.5 2.5 0 0 0 12 8a2.5 2.5 0 0 0-4.5 1.5" />
  </LineArt>,
)
