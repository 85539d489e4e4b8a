import type { ReactNode } from 'react'

interface LineArtProps {
  weight: number
  /** Default: the `stroke` that CSS sets for the icon. Without either, it is invisible. */
  paint?: string
  /** The position of the accent dot. */
  dot?: [x: number, y: number]
  children: ReactNode
}

export const LineArt = ({ weight, paint, dot, children }: LineArtProps) => (
  <>
    <g fill="none" stroke={paint} strokeWidth={weight} strokeLinecap="round" strokeLinejoin="round">
      {children}
    </g>
    {dot && (
      <circle className="filled" cx={dot[0]} cy={dot[1]} r={weight * 0.75} fill={paint} strokeWidth={0} />
    )}
  </>
)
