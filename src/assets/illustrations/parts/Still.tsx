import type { ReactNode } from 'react'
import { tone } from './tone'

/** The background of a photo placeholder. Its sides may be cropped, so the content has to be in the middle square. */
export const Still = ({ children }: { children: ReactNode }) => (
  <>
    <rect width={400} height={300} className={tone('primary-ultralight')} />
    <circle cx={200} cy={150} r={120} className={tone('primary-lightest')} />
    <rect x={70} y={222} width={260} height={8} rx={4} className={tone('primary-lighter')} />
    {children}
  </>
)
