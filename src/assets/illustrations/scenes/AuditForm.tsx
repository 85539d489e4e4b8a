/*
 * Draws a person filling in a checklist on a clipboard.
 */
import { Backdrop } from '../parts/Backdrop'
import { Check } from '../parts/Check'
import { Clipboard } from '../parts/Clipboard'
import { Pencil } from '../parts/Pencil'
import { Person } from '../parts/Person'

/**
 * The checks are 50 apart and the last is still open. The person is painted last and covers the
 * pencil where they overlap.
 */
const AuditForm = () => (
  <>
    <Backdrop />
    <Clipboard x={70} y={90}>
      <Check x={45} y={85} />
      <Check x={45} y={135} />
      <Check x={45} y={185} open />
    </Clipboard>
    <Pencil x={236} y={272} turn={-26} />
    <Person x={365} y={430} shirt="tertiary" left={[-84, -178]} skin="#8d5a3b" />
  </>
)

export default AuditForm
