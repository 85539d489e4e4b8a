/*
 * Draws a person next to a large phone whose screen shows cards and a button, with sparks around
 * them.
 */
import { ServiceRequestIcon } from '@/assets/icons/line/ServiceRequestIcon'
import { Backdrop } from '../parts/Backdrop'
import { Person } from '../parts/Person'
import { Phone } from '../parts/Phone'
import { Sparks } from '../parts/Sparks'

/**
 * The shapes on the screen share the centre line x=70: the cards run from 22 to 118, the button
 * from 42 to 98. The icon is centred in the first card on both axes: 50 + 40/2 = 70 and 42 + 40/2
 * = 62 = 30 + 64/2. Move them together.
 */
const WhatsNew = () => (
  <>
    <Backdrop />
    <Phone x={90} y={110} scale={1.1}>
      <rect x={22} y={30} width={96} height={64} rx={10} className="illustration_primary-lightest" />
      <ServiceRequestIcon x={50} y={42} width={40} height={40} color="var(--color-primary)" />
      <rect x={22} y={108} width={96} height={44} rx={10} className="illustration_primary-lightest" />
      <rect x={22} y={162} width={96} height={44} rx={10} className="illustration_primary-lightest" />
      <rect x={34} y={126} width={54} height={8} rx={4} className="illustration_primary-light" />
      <rect x={34} y={180} width={68} height={8} rx={4} className="illustration_primary-light" />
      <rect x={42} y={222} width={56} height={18} rx={9} className="illustration_secondary" />
    </Phone>
    <Person x={355} y={430} hair="long" shirt="tertiary" right={[66, -290]} left={[-108, -236]} />
    <Sparks
      at={[
        [60, 120],
        [285, 95],
        [265, 400],
      ]}
    />
  </>
)

export default WhatsNew
