/*
 * Draws a person reading a phone while two reactions float up in bubbles.
 */
import { LikeIcon } from '@/assets/icons/legacy/LikeIcon'
import { LoveIcon } from '@/assets/icons/legacy/LoveIcon'
import { Backdrop } from '../parts/Backdrop'
import { Bubble } from '../parts/Bubble'
import { Person } from '../parts/Person'

/**
 * The phone is drawn around its own origin, so the translate alone sets its centre. It comes after
 * the person and lies over the hands, aimed at 220 and 274. Icons are placed from the bubble's
 * corner: 43 + 44 / 2 = 65 is half of 130.
 */
const DeviceWoman = () => (
  <>
    <Backdrop />
    <Person x={250} y={430} hair="long" shirt="secondary" left={[-30, -190]} right={[24, -186]} />
    <rect
      x={-17}
      y={-30}
      width={34}
      height={60}
      rx={7}
      transform="translate(246 236)"
      className="illustration_primary"
    />
    <Bubble x={55} y={80} width={130} height={80} tail="right">
      <LoveIcon x={43} y={18} width={44} height={44} color="var(--color-tertiary)" />
    </Bubble>
    <Bubble x={320} y={105} width={125} height={76} paint="primary_default">
      <LikeIcon x={42} y={18} width={40} height={40} color="#fff" />
    </Bubble>
  </>
)

export default DeviceWoman
