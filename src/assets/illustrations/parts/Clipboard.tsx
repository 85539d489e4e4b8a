import type { ReactNode } from 'react'
import { Sheet } from './Sheet'
import { place, tone, type Place } from './tone'

/** A board of 230 by 300 with a sheet on it. */
export const Clipboard = ({ children, ...at }: Place & { children: ReactNode }) => (
  <g transform={place(at)}>
    <rect width={230} height={300} rx={18} className={tone('primary_default')} />
    <Sheet x={16} y={26} width={198} height={258} />
    <rect x={75} y={-12} width={80} height={34} rx={10} className={tone('primary')} />
    {children}
  </g>
)
