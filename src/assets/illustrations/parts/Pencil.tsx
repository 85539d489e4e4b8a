import { place, tone, type Place } from './tone'

/** Its tip is at x, y; unturned it points to the left. */
export const Pencil = (at: Place) => (
  <g transform={place(at)}>
    <path d="M0 0l20-9v18z" className={tone('skin')} />
    <path d="M0 0l8-3.6v7.2z" className={tone('primary')} />
    <path d="M20-9h74v18H20z" className={tone('tertiary')} />
    <path d="M94-9h10a6 6 0 0 1 6 6v6a6 6 0 0 1-6 6H94z" className={tone('secondary')} />
  </g>
)
