/*
 * Draws a calendar with a ticked badge.
 */
import { drawing, square } from '@/assets/drawing'
import { LineArt } from '../LineArt'

/**
 * The calendar outline stays open at lower left to leave room for the badge circle.
 */
export const EventIcon = drawing(
  square(24),
  <LineArt weight={1.5} paint="currentColor">
    <path d="M3 10V5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-5M3 9h18M8 1.75v2.5M16 1.75v2.5" />
    <path d="M12.5 12.75h.01M16.5 12.75h.01M16.5 16.5h.01" />
    <path d="m5.25 17.6 1.4 1.4 2.6-2.9" />
    <circle cx={7} cy={17.5} r={4.75} />
  </LineArt>,
)
