import type { ReactNode } from 'react'
import { place, tone, type Place } from './tone'

/** A phone, 140 by 270; its screen starts at 10, 14 and is 120 by 242. */
export const Phone = ({ children, ...at }: Place & { children?: ReactNode }) => (
  <g transform={place(at)}>
    <rect width={140} height={270} rx={24} className={tone('primary')} />
    <rect x={10} y={14} width={120} height={242} rx={14} fill="#fff" />
    <rect x={52} y={5} width={36} height={4} rx={2} className={tone('primary-light')} />
    {children}
  </g>
)
