/*
 * Draws a person rating a finished job on a card with three moods, above a toolbox.
 */
import { Backdrop } from '../parts/Backdrop'
import { Face } from '../parts/Face'
import { Person } from '../parts/Person'
import { Sheet } from '../parts/Sheet'
import { Toolbox } from '../parts/Toolbox'

/**
 * The left hand is aimed at 290, 240, which is 230, 155 on the card, close to the glad face at
 * 210, 130.
 */
const ServiceRequestFeedback = () => (
  <>
    <Backdrop />
    <Sheet x={60} y={85} width={270} height={200} lines={[0.6, 0.85]} from={30}>
      <Face x={60} y={130} mood="sad" />
      <Face x={135} y={130} mood="calm" />
      <Face x={210} y={130} mood="glad" />
    </Sheet>
    <Person x={390} y={430} hair="bun" shirt="secondary" left={[-100, -190]} />
    <Toolbox x={180} y={430} />
  </>
)

export default ServiceRequestFeedback
