import { place, tone, type Place } from './tone'

/** A line of a checklist, ticked or still open. */
export const Check = ({ open = false, ...at }: Place & { open?: boolean }) => (
  <g transform={place(at)}>
    <rect width={32} height={32} rx={9} className={tone(open ? 'primary-lighter' : 'secondary')} />
    {!open && (
      <path
        d="m8 17 6 6 11-13"
        stroke="#fff"
        strokeWidth={4.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    )}
    <rect x={46} y={4} width={90} height={9} rx={4.5} className={tone('primary-light')} />
    <rect x={46} y={20} width={62} height={9} rx={4.5} className={tone('primary-lighter')} />
  </g>
)
