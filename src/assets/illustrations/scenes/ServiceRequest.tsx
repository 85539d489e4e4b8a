/*
 * Draws a person with a tool under a lamp, next to a toolbox.
 */
import { ToolIcon } from '@/assets/icons/legacy/ToolIcon'
import { Backdrop } from '../parts/Backdrop'
import { Person } from '../parts/Person'
import { Toolbox } from '../parts/Toolbox'

/**
 * The right hand is aimed at 268, 208. The tool covers 252 to 306 by 178 to 232 and is painted
 * after the person, so it lies over the hand.
 */
const ServiceRequest = () => (
  <>
    <Backdrop />
    <rect x={290} y={90} width={10} height={70} className="illustration_primary" />
    <path d="M245 210a50 50 0 0 1 100 0z" className="illustration_tertiary" />
    <circle cx={295} cy={214} r={17} fill="#fff" />
    <Person x={190} y={430} shirt="secondary" left={[-46, -140]} right={[78, -222]} />
    <ToolIcon x={252} y={178} width={54} height={54} color="var(--color-primary)" />
    <Toolbox x={365} y={430} />
  </>
)

export default ServiceRequest
