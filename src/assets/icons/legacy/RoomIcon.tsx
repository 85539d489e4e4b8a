/*
 * Draws a door standing open in its frame; the .01-long stroke is the handle and needs round caps.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

export const RoomIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M10 21H2" />
    <path d="M10 3H7a2 2 0 0 0-2 2v16" />
    <path d="M14 12h.01" />
    <path d="M19 21V5a2 2 0 0 0-1.675-1.974l-6.163-1.013A1 1 0 0 0 10 3v18a1 1 0 0 0 1.124.992z" />
    <path d="M22 21h-3" />
  </LineArt>,
)
