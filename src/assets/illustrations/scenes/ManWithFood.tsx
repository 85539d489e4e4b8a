/*
 * Draws a person serving a covered dish on a tray, beside a small table with a cup and a plant.
 */
import { Backdrop } from '../parts/Backdrop'
import { Person } from '../parts/Person'
import { Plant } from '../parts/Plant'

/**
 * The tray spans y 208 to 219 and the right hand is aimed at 270, 225, just under it. The dome
 * rests on 208 and the cup and plant on the table top at 350, so those heights have to move
 * together.
 */
const ManWithFood = () => (
  <>
    <Backdrop />
    <Person x={200} y={430} shirt="secondary" left={[-46, -140]} right={[70, -205]} />
    <path d="M160 430" />
    <rect x={225} y={208} width={160} height={11} rx={5.5} className="illustration_primary" />
    <path d="M250 208a55 55 0 0 1 110 0z" className="illustration_primary-light" />
    <circle cx={305} cy={147} r={8} className="illustration_primary" />
    <path d="M268 200a38 38 0 0 1 24-30" stroke="#fff" strokeWidth={6} strokeLinecap="round" />
    <rect x={320} y={350} width={130} height={12} rx={6} className="illustration_primary" />
    <rect x={378} y={360} width={12} height={72} className="illustration_primary" />
    <path d="M345 320h44v14a16 16 0 0 1-16 16h-12a16 16 0 0 1-16-16z" className="illustration_tertiary" />
    <Plant x={425} y={350} scale={0.5} />
  </>
)

export default ManWithFood
