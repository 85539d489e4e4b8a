interface SolidProps {
  d: string
  /** Left out, the body takes the fill that a style rule sets on the icon, and shows only then. */
  paint?: string
}

/** A body without an outline, so that a role that colours strokes does not thicken it. */
export const Solid = ({ d, paint }: SolidProps) => (
  <path className="filled" d={d} fill={paint} strokeWidth={0} />
)
