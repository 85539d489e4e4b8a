/*
 * Draws one of four white marks on a coloured disc.
 */
import { place, tone, type Place, type Tone } from './tone'

/**
 * Paths are centred on 0, 0, the disc's middle. In alert, the 0.1-long last stroke becomes a dot
 * through its round caps.
 */
const MARKS = {
  check: 'm-12 1 8 8 16-17',
  cross: 'M-10-10l20 20M10-10l-20 20',
  plus: 'M0-13v26M-13 0h26',
  alert: 'M0-13V3M0 13v.1',
}

interface BadgeProps extends Place {
  mark: keyof typeof MARKS
  paint?: Tone
}

/** A round mark of 60 units, centred on x, y. */
export const Badge = ({ mark, paint = 'secondary', ...at }: BadgeProps) => (
  <g transform={place(at)}>
    <circle r={30} className={tone(paint)} />
    <path d={MARKS[mark]} stroke="#fff" strokeWidth={7} strokeLinecap="round" strokeLinejoin="round" />
  </g>
)
