/**
 * Draws a limb as a rounded bar, turned about its starting point.
 */
export type Point = readonly [x: number, y: number]

interface LimbProps {
  from: Point
  to: Point
  width: number
  className?: string
  fill?: string | undefined
}

/**
 * Adding width centres the round ends on both points: distance 40 and width 15 give length 55.
 */
export function Limb({ from, to, width, ...paint }: LimbProps) {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]]
  const angle = (Math.atan2(dy, dx) * 180) / Math.PI
  return (
    <rect
      x={-width / 2}
      y={-width / 2}
      width={Math.hypot(dx, dy) + width}
      height={width}
      rx={width / 2}
      transform={`translate(${from[0]} ${from[1]}) rotate(${angle})`}
      {...paint}
    />
  )
}
