/*
 * Draws a group of buildings on a green hill, with its own sky instead of the shared backdrop.
 */
import { Building } from '../parts/Building'
import { Cloud } from '../parts/Cloud'
import { Tree } from '../parts/Tree'

/**
 * The darker ellipse lies 12 lower and shows as the hill's edge. The tallest building stands 12
 * lower than its neighbours and is painted after them, so it comes to the front.
 */
const Facilities = () => (
  <>
    <path d="M45 300C20 170 110 60 240 55s235 90 215 225-130 130-205 130S65 410 45 300z" fill="#2A9DD6" />
    <g opacity={0.3}>
      <Cloud x={70} y={110} scale={1.1} />
      <Cloud x={330} y={80} scale={1.3} />
    </g>
    <ellipse cx={250} cy={410} rx={215} ry={52} fill="#0D6636" />
    <ellipse cx={250} cy={398} rx={215} ry={52} fill="#1DB55D" />
    <Building x={130} y={400} width={110} floors={4} paint="primary-ultralight" />
    <Building x={370} y={400} width={110} floors={5} paint="primary-ultralight" />
    <Building x={250} y={412} width={140} floors={7} />
    <Tree x={65} y={415} />
    <Tree x={438} y={412} scale={0.9} />
  </>
)

export default Facilities
