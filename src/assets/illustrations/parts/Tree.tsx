/*
 * Draws a tree in fixed greens, outside the theme.
 */
import { place, type Place } from './tone'

/**
 * x, y is the foot of the trunk; the crown spans 36 to 108 above it.
 */
export const Tree = (at: Place) => (
  <g transform={place(at)}>
    <rect x={-4} y={-50} width={8} height={50} rx={4} fill="#0D6636" />
    <ellipse cy={-72} rx={26} ry={36} fill="#1DB55D" />
    <path d="M0-108a26 36 0 0 1 0 72z" fill="#0D6636" opacity={0.35} />
  </g>
)
