/*
 * Draws a written sheet with a signature-like stroke, and a shield with a tick beside it.
 */
import { Backdrop } from '../parts/Backdrop'
import { Plant } from '../parts/Plant'
import { Sheet } from '../parts/Sheet'

/**
 * The shield spans x=273 to 397 around x=335. The tick must come after it, or the shield would
 * cover it.
 */
const TermsAndConditions = () => (
  <>
    <Backdrop />
    <Sheet x={90} y={70} width={230} height={330} lines={[0.5, 1, 0.9, 1, 0.7, 0.95, 1, 0.6]} from={34}>
      <path
        d="M24 290q18-34 32-8t30-8 30 6"
        stroke="var(--color-primary)"
        strokeWidth={6}
        strokeLinecap="round"
      />
    </Sheet>
    <path d="M335 190l62 20v50c0 42-28 66-62 82-34-16-62-40-62-82v-50z" className="illustration_secondary" />
    <path
      d="M308 264l20 20 36-42"
      stroke="#fff"
      strokeWidth={11}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Plant x={425} y={430} scale={0.9} />
  </>
)

export default TermsAndConditions
