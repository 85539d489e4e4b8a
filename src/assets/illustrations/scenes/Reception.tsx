/*
 * Draws a receptionist behind a desk with a bell and a plant, under a sign.
 */
import { Backdrop } from '../parts/Backdrop'
import { Person } from '../parts/Person'
import { Plant } from '../parts/Plant'

/**
 * The person comes before the desk, which hides the body from y 280 down; the hands are aimed at
 * 280 as well, on the edge of the top. Bell and plant stand at that height too. The front's panels
 * leave 30 at both sides.
 */
const Reception = () => (
  <>
    <Backdrop />
    <rect x={165} y={50} width={170} height={48} rx={12} className="illustration_primary" />
    <path d="M192 74h.1M222 74h.1M252 74h56" stroke="#fff" strokeWidth={9} strokeLinecap="round" />
    <Person x={250} y={430} hair="long" shirt="secondary" left={[-60, -150]} right={[60, -150]} />
    <rect x={80} y={280} width={340} height={18} rx={9} className="illustration_primary" />
    <path d="M95 298h310v132H95z" className="illustration_primary_default" />
    <path
      d="M125 325h70v80h-70zM215 325h70v80h-70zM305 325h70v80h-70z"
      className="illustration_primary-light"
      opacity={0.4}
    />
    <path d="M335 280a28 26 0 0 1 56 0z" className="illustration_tertiary" />
    <rect x={359} y={244} width={8} height={12} rx={4} className="illustration_primary" />
    <Plant x={125} y={280} scale={0.65} />
  </>
)

export default Reception
