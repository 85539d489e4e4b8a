/*
 * Draws a person at a folded map with a dotted route between two pins.
 */
import { Backdrop } from '../parts/Backdrop'
import { Person } from '../parts/Person'
import { Pin } from '../parts/Pin'

/**
 * The tinted panel shares its corners with the second fold of the white map, so both paths have to
 * change together. Dashes of 1 with round caps make the route's dots.
 */
const AccountStart = () => (
  <>
    <Backdrop />
    <path d="M65 130l85-30 90 30 90-30v220l-90 30-90-30-85 30z" fill="#fff" />
    <path d="M150 100l90 30v220l-90-30z" className="illustration_primary-lightest" />
    <path
      d="M90 290q40-70 90-40t110-70"
      stroke="var(--color-primary-light)"
      strokeWidth={8}
      strokeLinecap="round"
      strokeDasharray="1 18"
    />
    <Pin x={105} y={280} scale={0.8} />
    <Pin x={270} y={190} paint="secondary" scale={1.3} />
    <Person x={385} y={430} hair="long" shirt="tertiary" left={[-108, -232]} skin="#8d5a3b" />
  </>
)

export default AccountStart
