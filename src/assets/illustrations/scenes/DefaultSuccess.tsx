/*
 * Draws two cheering people with a check mark between them and stars around.
 */
import { Backdrop } from '../parts/Backdrop'
import { Badge } from '../parts/Badge'
import { Person } from '../parts/Person'
import { Sparks } from '../parts/Sparks'

/**
 * The inner hands are aimed at x 223 and 277, both 27 from the badge at 250, so moving one person
 * breaks the symmetry.
 */
const DefaultSuccess = () => (
  <>
    <Backdrop />
    <Person x={165} y={430} hair="long" shirt="tertiary" left={[-62, -290]} right={[58, -292]} />
    <Person x={335} y={430} shirt="secondary" skin="#8d5a3b" left={[-58, -292]} right={[62, -290]} />
    <Badge x={250} y={118} mark="check" scale={1.3} />
    <Sparks
      at={[
        [75, 100],
        [425, 105],
        [165, 70],
        [335, 65],
      ]}
    />
  </>
)

export default DefaultSuccess
