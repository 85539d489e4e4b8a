/*
 * Draws a letter in an open envelope with a check mark.
 */
import { Backdrop } from '../parts/Backdrop'
import { Badge } from '../parts/Badge'
import { Sheet } from '../parts/Sheet'

/**
 * The order makes the letter look tucked in: back, sheet, front, lower fold. The front dips to 330
 * in the middle but the sheet ends at 310, so the last triangle, with its tip at 288, has to cover
 * that gap.
 */
const LetterDelivered = () => (
  <>
    <Backdrop />
    <path
      d="M95 215 250 110l155 105v170a16 16 0 0 1-16 16H111a16 16 0 0 1-16-16z"
      className="illustration_primary"
    />
    <Sheet x={135} y={90} width={230} height={220} lines={[0.5, 0.9, 0.8, 0.6]} from={36} />
    <path
      d="M95 225l155 105 155-105v160a16 16 0 0 1-16 16H111a16 16 0 0 1-16-16z"
      className="illustration_primary_default"
    />
    <path d="M101 398l149-110 149 110z" className="illustration_primary-light" />
    <Badge x={375} y={120} mark="check" scale={1.1} />
  </>
)

export default LetterDelivered
