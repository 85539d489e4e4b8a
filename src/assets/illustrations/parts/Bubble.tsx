/*
 * Draws a rounded speech bubble with a tail, white unless a tone is given.
 */
import type { ReactNode } from 'react'
import { place, tone, type Place, type Tone } from './tone'

interface BubbleProps extends Place {
  width: number
  height: number
  paint?: Tone
  /** The side that the tail leans to. */
  tail?: 'left' | 'right'
  children?: ReactNode
}

export const Bubble = ({ width, height, paint, tail = 'left', children, ...at }: BubbleProps) => {
  // The tail's tip hangs 22 below the box at this x: with width 200 and a right tail, it is 178
  // and the base runs back to 148.
  const root = tail === 'left' ? 22 : width - 22
  const lean = tail === 'left' ? 1 : -1
  const colour = paint ? { className: tone(paint) } : { fill: '#fff' }
  return (
    <g transform={place(at)}>
      <rect width={width} height={height} rx={20} {...colour} />
      <path d={`M${root} ${height - 6}v28l${30 * lean}-28z`} {...colour} />
      {children}
    </g>
  )
}
