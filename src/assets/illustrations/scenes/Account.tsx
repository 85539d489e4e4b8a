/*
 * Draws a person beside a profile card with an avatar, two lines of text and two switches.
 */
import { User24Icon } from '@/assets/icons/line/User24Icon'
import { Backdrop } from '../parts/Backdrop'
import { Person } from '../parts/Person'
import { Sheet } from '../parts/Sheet'
import { Toggle } from '../parts/Toggle'

/**
 * The card's content is placed from its corner. The avatar ends at 62 + 38 = 100, the bars follow
 * at 118 and 140, and the switches at 176 and 208.
 */
const Account = () => (
  <>
    <Backdrop />
    <Sheet x={70} y={110} width={210} height={250} lines={[0.55, 0.8]} from={118}>
      <circle cx={105} cy={62} r={38} className="illustration_primary-lighter" />
      <User24Icon x={81} y={36} width={48} height={48} color="var(--color-primary)" />
      <Toggle x={20} y={176} on />
      <Toggle x={20} y={208} />
    </Sheet>
    <Person x={365} y={430} hair="bun" shirt="secondary" left={[-106, -240]} />
  </>
)

export default Account
