import { place, tone, type Place, type Tone } from './tone'

/** A map pin whose tip is at x, y. */
export const Pin = ({ paint = 'tertiary', ...at }: Place & { paint?: Tone }) => (
  <g transform={place(at)}>
    <path d="M0 0c-18-20-30-34-30-52a30 30 0 0 1 60 0C30-34 18-20 0 0z" className={tone(paint)} />
    <circle cy={-52} r={12} fill="#fff" />
  </g>
)
