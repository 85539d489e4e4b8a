/*
 * Draws a person holding up a phone next to three contact cards.
 */
import { Backdrop } from '../parts/Backdrop'
import { ContactCard } from '../parts/ContactCard'
import { Person } from '../parts/Person'

/**
 * The right hand is aimed at 375 + 34, 430 - 262 = 409, 168, and the phone turns around 408, 168,
 * its own centre. Move them together.
 */
const Contacts = () => (
  <>
    <Backdrop />
    <ContactCard x={70} y={85} paint="secondary" />
    <ContactCard x={70} y={195} paint="tertiary" />
    <ContactCard x={70} y={305} paint="primary-light" />
    <Person x={375} y={430} hair="long" shirt="primary_default" right={[34, -262]} />
    <rect
      x={398}
      y={146}
      width={20}
      height={44}
      rx={6}
      transform="rotate(8 408 168)"
      className="illustration_secondary"
    />
  </>
)

export default Contacts
