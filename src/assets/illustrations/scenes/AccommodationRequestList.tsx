/*
 * Draws a bedroom at night, with a moonlit window, a hanging lamp and a made bed.
 */
import { Backdrop } from '../parts/Backdrop'

/**
 * Later shapes cover earlier ones: the blanket starts at 186 and hides the last 10 units of the
 * pillow, which ends at 196. The blanket and the bed frame both end at 414, so they have to be
 * resized together. The stars are strokes 0.1 long, which the round caps turn into dots 6 wide.
 */
const AccommodationRequestList = () => (
  <>
    <Backdrop />
    <rect x={90} y={90} width={110} height={120} rx={12} className="illustration_primary" />
    <path d="M160 120a26 26 0 1 0 14 46 30 30 0 0 1-14-46z" className="illustration_tertiary" />
    <path d="M106 112v.1M122 180v.1M178 186v.1" stroke="#fff" strokeWidth={6} strokeLinecap="round" />
    <rect x={82} y={204} width={126} height={12} rx={6} className="illustration_primary-light" />
    <rect x={80} y={280} width={16} height={150} rx={8} className="illustration_primary" />
    <rect x={404} y={330} width={16} height={100} rx={8} className="illustration_primary" />
    <rect x={88} y={345} width={326} height={55} rx={12} className="illustration_primary-light" />
    <rect x={104} y={318} width={92} height={40} rx={16} fill="#fff" />
    <path d="M186 338h190a38 38 0 0 1 38 38v10H186z" className="illustration_secondary" />
    <rect x={186} y={338} width={38} height={48} fill="#fff" opacity={0.5} />
    <path d="M330 130h70l18 62H312z" className="illustration_tertiary" />
    <rect x={361} y={40} width={8} height={92} className="illustration_primary" />
  </>
)

export default AccommodationRequestList
