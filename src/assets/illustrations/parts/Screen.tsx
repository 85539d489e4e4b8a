/*
 * Draws a monitor from its outer width and height, then paints the content last, in the same
 * coordinates.
 */
import type { ReactNode } from 'react'
import { place, tone, type Place } from './tone'

interface ScreenProps extends Place {
  /**
   * The title bar spans 12 to width - 12, so 350 gives 12 to 338.
   */
  width: number
  /**
   * The foot reaches 76 below this: 240 ends at 316.
   */
  height: number
  /**
   * Nothing clips it, so it has to start below 38, where the title bar ends.
   */
  children: ReactNode
}

/** A desktop screen with a browser window, on its foot. */
export const Screen = ({ width, height, children, ...at }: ScreenProps) => (
  <g transform={place(at)}>
    <path d={`M${width / 2 - 26} ${height - 4}h52l8 70h-68z`} className={tone('primary-light')} />
    <rect x={width / 2 - 62} y={height + 64} width={124} height={12} rx={6} className={tone('primary')} />
    <rect width={width} height={height} rx={18} className={tone('primary')} />
    <rect x={12} y={12} width={width - 24} height={height - 24} rx={9} fill="#fff" />
    <path d={`M12 38V21a9 9 0 0 1 9-9h${width - 42}a9 9 0 0 1 9 9v17z`} className={tone('primary-light')} />
    <path d="M28 25h.1M42 25h.1M56 25h.1" stroke="#fff" strokeWidth={8} strokeLinecap="round" />
    {children}
  </g>
)
