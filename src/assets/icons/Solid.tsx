interface SolidProps {
  d: string
  /** Default: the `fill` that CSS sets for the icon. Without either, it is invisible. */
  paint?: string
}

/** A filled shape without an outline, so that classes that colour strokes don't make it thicker. */
export const Solid = ({ d, paint }: SolidProps) => (
  <path className="filled" d={d} fill={paint} strokeWidth={0} />
)
