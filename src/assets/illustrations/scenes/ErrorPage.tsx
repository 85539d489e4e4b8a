/*
 * Draws a plug pulled out of its socket, with sparks over the gap, a plant and a cone.
 */
import { Backdrop } from '../parts/Backdrop'
import { Cone } from '../parts/Cone'
import { Plant } from '../parts/Plant'

/**
 * Plug and socket share the middle line y 230, and the prongs at 214 and 246 face slots at the
 * same heights. The left cable runs to 185, inside the plug that starts at 180, and the plug is
 * painted over its end. The sparks fan out around x 262, between the prongs and the socket.
 */
const ErrorPage = () => (
  <>
    <Backdrop />
    <path
      strokeLinecap="round"
      d="M50 300h65a30 30 0 0 0 30-30v-10a30 30 0 0 1 30-30h10"
      stroke="var(--color-primary)"
      strokeWidth={10}
    />
    <rect x={180} y={195} width={56} height={70} rx={14} className="illustration_primary_default" />
    <path d="M234 214h22M234 246h22" stroke="var(--color-primary)" strokeWidth={9} strokeLinecap="round" />
    <rect x={288} y={190} width={60} height={80} rx={16} className="illustration_secondary" />
    <path d="M300 214h14M300 246h14" stroke="#fff" strokeWidth={9} strokeLinecap="round" />
    <path
      d="M346 230h20a30 30 0 0 1 30 30v10a30 30 0 0 0 30 30h24"
      strokeLinecap="round"
      stroke="var(--color-secondary)"
      strokeWidth={10}
    />
    <path
      d="M262 170v-34M238 178l-18-26M286 178l18-26"
      stroke="var(--color-tertiary)"
      strokeWidth={8}
      strokeLinecap="round"
    />
    <Plant x={110} y={430} />
    <Cone x={380} y={430} />
  </>
)

export default ErrorPage
