/*
 * Draws a person giving four out of five stars, with a reply below.
 */
import { Backdrop } from '../parts/Backdrop'
import { Bubble } from '../parts/Bubble'
import { Person } from '../parts/Person'
import { Stars } from '../parts/Stars'

/**
 * Stars of 42 are 42 * 1.08 = 45.36 apart, so five take about 223. Starting at 24 they end near
 * 247, within the bubble's 270.
 */
const Feedback = () => (
  <>
    <Backdrop />
    <Bubble x={60} y={80} width={270} height={110} tail="right">
      <Stars x={24} y={32} size={42} given={4} />
    </Bubble>
    <Person x={350} y={430} hair="short" shirt="tertiary" left={[-62, -170]} skin="#8d5a3b" />
    <Bubble x={90} y={245} width={150} height={76} paint="secondary" tail="left">
      <rect x={24} y={24} width={100} height={9} rx={4.5} fill="#fff" />
      <rect x={24} y={44} width={64} height={9} rx={4.5} fill="#fff" opacity={0.6} />
    </Bubble>
  </>
)

export default Feedback
