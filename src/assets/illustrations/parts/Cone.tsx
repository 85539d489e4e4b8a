import { place, tone, type Place } from './tone'

/** A traffic cone. */
export const Cone = (at: Place) => (
  <g transform={place(at)}>
    <path d="M-10-92a10 9 0 0 1 20 0l24 82h-68z" className={tone('tertiary')} />
    <path d="M-17-66h34l8 26h-50z" fill="#fff" />
    <rect x={-46} y={-12} width={92} height={12} rx={6} className={tone('primary')} />
  </g>
)
