import type { ReactNode } from 'react'

interface StrokesProps {
  weight: number
  /** Left out, the lines take the stroke that a style rule sets on the icon, and show only then. */
  paint?: string
  children: ReactNode
}

export const Strokes = ({ weight, paint, children }: StrokesProps) => (
  <g fill="none" stroke={paint} strokeWidth={weight} strokeLinecap="round" strokeLinejoin="round">
    {children}
  </g>
)
