/*
 * Draws two eyes and a mouth on a disc, both chosen by mood.
 */
import { place, tone, type Place } from './tone'

/**
 * Each mouth is appended to the eyes' path, so it has to begin with its own absolute M.
 */
const MOODS = {
  sad: { mouth: 'M-11 13q11-10 22 0', paint: 'primary-lighter' },
  calm: { mouth: 'M-10 10h20', paint: 'primary-lighter' },
  glad: { mouth: 'M-12 6q12 14 24 0', paint: 'tertiary' },
} as const

/** A round face of 56 units, centred on x, y. */
export const Face = ({ mood, ...at }: Place & { mood: keyof typeof MOODS }) => (
  <g transform={place(at)}>
    <circle r={28} className={tone(MOODS[mood].paint)} />
    <path
      d={`M-9-6v.1M9-6v.1${MOODS[mood].mouth}`}
      stroke="var(--color-primary-darker)"
      strokeWidth={5}
      strokeLinecap="round"
    />
  </g>
)
