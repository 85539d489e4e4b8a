import { place, tone, type Place } from './tone'

/** x, y is the middle of the base. */
export const Toolbox = (at: Place) => (
  <g transform={place(at)}>
    <path
      d="M-22-72v-12a10 10 0 0 1 10-10h24a10 10 0 0 1 10 10v12"
      stroke="var(--color-primary-darker)"
      strokeWidth={8}
    />
    <rect x={-62} y={-74} width={124} height={74} rx={10} className={tone('tertiary')} />
    <rect x={-62} y={-50} width={124} height={10} className={tone('primary')} />
    <rect x={-12} y={-56} width={24} height={22} rx={5} fill="#fff" />
  </g>
)
