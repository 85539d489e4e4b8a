/*
 * Draws a cloud as one closed path, positioned through place.
 */
import { place, tone, type Place } from './tone'

export const Cloud = (at: Place) => (
  <path
    transform={place(at)}
    d="M18 44a18 18 0 0 1-1-36 27 27 0 0 1 51-2 19 19 0 0 1 12 38z"
    className={tone('primary-lighter')}
  />
)
