/*
 * Draws a person at a phone with a padlock, a password field and a button.
 */
import { Backdrop } from '../parts/Backdrop'
import { Person } from '../parts/Person'
import { Phone } from '../parts/Phone'

/**
 * The lock's body starts at 90 and is painted over the ends of the shackle at 92. Strokes of 0.1
 * with round caps make the four password dots. At scale 1.18 the phone ends near x 260, and the
 * left hand is aimed at 365 - 107 = 258, on its edge.
 */
const Login = () => (
  <>
    <Backdrop />
    <Phone x={95} y={100} scale={1.18}>
      <path d="M52 92V76a18 18 0 0 1 36 0v16" stroke="var(--color-primary)" strokeWidth={9} />
      <rect x={42} y={90} width={56} height={46} rx={10} className="illustration_tertiary" />
      <circle cx={70} cy={109} r={6} className="illustration_primary" />
      <rect x={67} y={110} width={6} height={14} rx={3} className="illustration_primary" />
      <rect x={24} y={160} width={92} height={18} rx={9} className="illustration_primary-lightest" />
      <path
        d="M36 169h.1M48 169h.1M60 169h.1M72 169h.1"
        stroke="var(--color-primary)"
        strokeWidth={6}
        strokeLinecap="round"
      />
      <rect x={24} y={190} width={92} height={22} rx={11} className="illustration_primary_default" />
    </Phone>
    <Person x={365} y={430} shirt="secondary" left={[-107, -236]} />
  </>
)

export default Login
