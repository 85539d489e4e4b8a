/*
 * Draws a party popper with streamers and confetti.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * The cone sets its own fill while the streamers stay open strokes. The .01-long strokes are
 * confetti specks, which need round caps to be visible.
 */
export const CongrateIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M10 2.015a3 3 0 0 1 .836 3.216" />
    <path d="M14.53 8.849c0-.798.37-1.596 1.755-1.596 1.126 0 1.855-.515 1.855-1.684C18.153 2.948 20.6 2 22 2" />
    <path d="M15 2h.01" />
    <path d="M21 16h.01" />
    <path d="M22 11.764a3 3 0 0 0-4.246.247" />
    <path d="M22 7h.01" />
    <path d="M6 3h.01" />
    <path
      d="M6.591 8.465a1 1 0 0 1 1.585-.249l7.595 7.454a1 1 0 0 1-.341 1.646l-12.134 4.68A1 1 0 0 1 2 20.713L6.54 8.579z"
      fill="currentColor"
    />
  </LineArt>,
)
