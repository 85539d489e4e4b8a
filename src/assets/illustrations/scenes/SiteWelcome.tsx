/*
 * Draws a tall building with a flag, a tree and a person as a bare fragment of SVG shapes, which
 * needs an svg element around it.
 */
import { Backdrop } from '../parts/Backdrop'
import { Building } from '../parts/Building'
import { Cloud } from '../parts/Cloud'
import { Person } from '../parts/Person'
import { Tree } from '../parts/Tree'

/**
 * Later shapes cover earlier ones, so the entrance has to follow `Building`. The entrance's lower
 * edge shares y=430 with the building, the tree and the person.
 */
const SiteWelcome = () => (
  <>
    <Backdrop />
    <Cloud x={50} y={110} />
    <Cloud x={355} y={85} scale={1.1} />
    <rect x={186} y={58} width={7} height={90} rx={3.5} className="illustration_primary" />
    <path d="M193 62h62l-16 17 16 17h-62z" className="illustration_secondary" />
    <Building x={190} y={430} width={222} floors={7} />
    <path d="M160 430v-70h60v70z" className="illustration_primary" />
    <path d="M160 430v-70l-26 8v62z" className="illustration_tertiary" />
    <path d="M140 340h100l12 24H128z" className="illustration_secondary" />
    <Tree x={60} y={430} />
    <Person x={375} y={430} scale={0.85} hair="bun" shirt="tertiary" right={[64, -285]} />
  </>
)

export default SiteWelcome
