/*
 * Draws a domed dish cover on a tray.
 */
import { Still } from '@/assets/illustrations/parts/Still'

/**
 * The dome (122 to 278), the knob and the tray (100 to 300) are all centred on x=200.
 */
const FoodNonRetail = () => (
  <>
    <Still>
      <path d="M122 192a78 74 0 0 1 156 0z" className="illustration_primary-light" />
      <circle cx={200} cy={108} r={11} className="illustration_primary" />
      <path d="M144 178a54 50 0 0 1 32-38" stroke="#fff" strokeWidth={8} strokeLinecap="round" />
      <rect x={100} y={194} width={200} height={16} rx={8} className="illustration_primary" />
    </Still>
  </>
)

export default FoodNonRetail
