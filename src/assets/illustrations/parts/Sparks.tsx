/*
 * Draws one star centred on each given point; the point also makes the key, so points must differ.
 */
import type { Point } from './Limb'
import { tone } from './tone'

/**
 * Taken in turn with the scales 1, 0.8 and 0.6, so the fourth star looks like the first.
 */
const TONES = ['tertiary', 'secondary', 'primary-light'] as const

/** Small four-pointed stars. */
export const Sparks = ({ at }: { at: Point[] }) =>
  at.map(([x, y], index) => (
    <path
      key={`${x} ${y}`}
      transform={`translate(${x} ${y}) scale(${1 - (index % 3) * 0.2})`}
      d="M0-18q3 15 18 18-15 3-18 18-3-15-18-18 15-3 18-18z"
      className={tone(TONES[index % 3] ?? 'tertiary')}
    />
  ))
