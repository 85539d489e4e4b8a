/*
 * Draws a faint, ringing desk bell as a widget header.
 */
import { Header } from '../parts/Header'

/**
 * Dome, base and button are centred on x 268, and the rays mirror each other around it: 196 and
 * 340 are both 72 away. Shift everything together to keep the symmetry.
 */
const BackgroundWidgetServiceRequest = () => (
  <>
    <Header />
    <path d="M212 92a56 52 0 0 1 112 0z" className="illustration_primary" opacity={0.4} />
    <rect x={200} y={97} width={136} height={11} rx={5.5} className="illustration_primary" opacity={0.4} />
    <path d="M268 36v-9M256 25h24" stroke="#fff" strokeWidth={6} strokeLinecap="round" opacity={0.2} />
    <path d="M228 82a40 36 0 0 1 22-27" stroke="#fff" strokeWidth={6} strokeLinecap="round" opacity={0.2} />
    <path
      d="M196 40l-14-10M186 62l-18-3M340 40l14-10M350 62l18-3"
      stroke="#fff"
      strokeWidth={5}
      strokeLinecap="round"
      opacity={0.16}
    />
  </>
)

export default BackgroundWidgetServiceRequest
