import type { ReactNode } from 'react'
import { tone } from './tone'

/** A dish on a grid of 32 units, on its round mat. */
export const Served = ({ children }: { children: ReactNode }) => (
  <>
    <circle cx={250} cy={250} r={230} className={tone('primary-ultralight')} />
    <g transform="translate(90 90) scale(10)">{children}</g>
  </>
)
