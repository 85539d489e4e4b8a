import { Backdrop } from '../parts/Backdrop'
import { Cloud } from '../parts/Cloud'
import { Person } from '../parts/Person'

const DefaultFail = () => (
  <>
    <Backdrop />
    <Cloud x={150} y={50} scale={2} />
    <path
      d="M170 165l-8 22M215 165l-8 22M305 165l-8 22M345 165l-8 22M150 215l-8 22M360 215l-8 22M365 270l-8 22M140 270l-8 22"
      stroke="var(--color-primary-light)"
      strokeWidth={6}
      strokeLinecap="round"
    />
    <path
      d="M166 190a84 70 0 0 1 168 0q-14-14-28 0-14-14-28 0-14-14-28 0-14-14-28 0-14-14-28 0-14-14-28 0z"
      className="illustration_tertiary"
    />
    <Person x={222} y={430} shirt="primary_default" right={[32, -190]} hair="bun" />
    <rect x={247} y={118} width={6} height={130} rx={3} className="illustration_primary" />
  </>
)

export default DefaultFail
