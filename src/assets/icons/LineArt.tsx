import type { ReactNode } from 'react'

interface LineArtProps {
  weight: number
  /** Left out, the art takes the paint that a style rule sets on the icon, and shows only then. */
  paint?: string
  /** Where the accent dot sits. */
  dot?: [x: number, y: number]
  children: ReactNode
}

export const LineArt = ({ weight, paint, dot, children }: LineArtProps) => (
  <>
    <g fill="none" stroke={paint} strokeWidth={weight} strokeLinecap="round" strokeLinejoin="round">
      {children}
    </g>
    {dot && <circle className="filled" cx={dot[0]} cy={dot[1]} r={weight / 2} fill={paint} strokeWidth={0} />}
  </>
)
