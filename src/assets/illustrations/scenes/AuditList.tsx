/*
 * Draws three stacked cards, two of them ticked off and the last still unmarked.
 */
import { Backdrop } from '../parts/Backdrop'
import { Badge } from '../parts/Badge'
import { Plant } from '../parts/Plant'
import { Sheet } from '../parts/Sheet'

/**
 * Marks sit at the middle of their card: 85 + 84 / 2 = 127, then 232 and 337. Moving a card means
 * moving its mark by the same amount.
 */
const AuditList = () => (
  <>
    <Backdrop />
    <Sheet x={95} y={85} width={290} height={84} lines={[0.5, 0.7]} />
    <Sheet x={95} y={190} width={290} height={84} lines={[0.6, 0.4]} />
    <Sheet x={95} y={295} width={290} height={84} lines={[0.4, 0.65]} />
    <Badge x={345} y={127} mark="check" scale={0.7} />
    <Badge x={345} y={232} mark="check" scale={0.7} />
    <circle cx={345} cy={337} r={21} className="illustration_primary-lighter" />
    <Plant x={430} y={430} />
  </>
)

export default AuditList
