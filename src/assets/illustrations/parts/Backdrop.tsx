/** The soft disc and the floor that every scene stands on. */
export const Backdrop = () => (
  <>
    <circle cx={250} cy={240} r={205} className="illustration_background" />
    <rect x={40} y={430} width={420} height={10} rx={5} className="illustration_primary-lighter" />
  </>
)
