import { place, tone, type Place } from './tone'

/** A potted plant that stands at x, y; 120 units tall. */
export const Plant = (at: Place) => (
  <g transform={place(at)}>
    <path d="M0-40c-34-4-42-30-40-52 26 0 42 20 40 52z" fill="#1DB55D" />
    <path d="M0-40c34-4 42-30 40-52-26 0-42 20-40 52z" fill="#0D6636" />
    <path d="M0-38c-20-26-18-58 0-80 18 22 20 54 0 80z" fill="#1DB55D" />
    <path d="M-25-42h50l-6 36a7 7 0 0 1-7 6h-24a7 7 0 0 1-7-6z" className={tone('tertiary')} />
  </g>
)
