/*
 * Draws a large bell with two message cards over its right side.
 */
import { Backdrop } from '../parts/Backdrop'
import { Badge } from '../parts/Badge'
import { Sheet } from '../parts/Sheet'

/**
 * The bell is symmetric around x 208, as are its loop and clapper. It reaches 328, so the cards,
 * which start at 275 and 290, have to be painted after it. Both cards end at x 445.
 */
const Notifications = () => (
  <>
    <Backdrop />
    <path d="M190 105a18 18 0 1 1 36 0" stroke="var(--color-primary)" strokeWidth={9} />
    <path
      d="M208 105c-58 0-90 42-90 92 0 62-12 88-30 108a12 12 0 0 0 9 20h222a12 12 0 0 0 9-20c-18-20-30-46-30-108 0-50-32-92-90-92z"
      className="illustration_tertiary"
    />
    <path d="M168 325h80a40 40 0 0 1-80 0z" className="illustration_primary" />
    <path d="M150 205a55 55 0 0 1 35-55" stroke="#fff" strokeWidth={10} strokeLinecap="round" />
    <Sheet x={275} y={95} width={170} height={70} lines={[0.5, 0.8]} from={20} />
    <Sheet x={290} y={185} width={155} height={70} lines={[0.7, 0.5]} from={20} />
    <Badge x={280} y={95} mark="alert" scale={0.7} paint="secondary" />
  </>
)

export default Notifications
