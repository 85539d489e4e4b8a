/*
 * Draws three people side by side under a string of pennants.
 */
import { Backdrop } from '../parts/Backdrop'
import { Person } from '../parts/Person'

/**
 * The string is a quadratic curve from y=70 with its control point at y=160, so it is lowest in
 * the middle, at y=115. The pennants' corners follow that curve by hand.
 */
const Welcome = () => (
  <>
    <Backdrop />
    <path d="M60 70q190 90 380 0" stroke="var(--color-primary-light)" strokeWidth={5} />
    <path
      d="M95 84l36 13-24 30zM165 106l38 6-23 32zM231 114l38 0-19 34zM297 112l38-6-15 38zM369 97l36-13-12 43z"
      className="illustration_tertiary"
    />
    <Person x={130} y={430} left={[-64, -285]} right={[44, -140]} shirt="primary_default" />
    <Person
      x={250}
      y={430}
      hair="long"
      shirt="secondary"
      skin="#8d5a3b"
      left={[-44, -140]}
      right={[44, -140]}
    />
    <Person x={370} y={430} hair="bun" shirt="tertiary" left={[-44, -140]} right={[64, -285]} />
  </>
)

export default Welcome
