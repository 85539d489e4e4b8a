import type { ReactNode } from 'react'
import { place, tone, type Place } from './tone'

interface SheetProps extends Place {
  width: number
  height: number
  /** The length of each line of text, as a fraction of the available width. */
  lines?: number[]
  /** The y position of the first line. */
  from?: number
  children?: ReactNode
}

/** A sheet of paper or a card, with its text as bars. */
export const Sheet = ({ width, height, lines = [], from = 28, children, ...at }: SheetProps) => (
  <g transform={place(at)}>
    <rect
      x={5}
      y={7}
      width={width}
      height={height}
      rx={14}
      className={tone('primary-light')}
      opacity={0.35}
    />
    <rect width={width} height={height} rx={14} fill="#fff" />
    {lines.map((share, index) => (
      <rect
        key={index}
        x={20}
        y={from + index * 22}
        width={(width - 40) * share}
        height={9}
        rx={4.5}
        className={tone(index ? 'primary-lighter' : 'primary-light')}
      />
    ))}
    {children}
  </g>
)
