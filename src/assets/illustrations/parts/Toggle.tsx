/*
 * Draws a switch with a bar beside it as its label.
 */
import { place, tone, type Place } from './tone'

/**
 * The knob sits at 11 or at 40 - 11 = 29, which leaves a 3 unit rim at either end.
 */
export const Toggle = ({ on = false, ...at }: Place & { on?: boolean }) => (
  <g transform={place(at)}>
    <rect width={40} height={22} rx={11} className={tone(on ? 'secondary' : 'primary-lighter')} />
    <circle cx={on ? 29 : 11} cy={11} r={8} fill="#fff" />
    <rect x={54} y={7} width={96} height={8} rx={4} className={tone('primary-lighter')} />
  </g>
)
