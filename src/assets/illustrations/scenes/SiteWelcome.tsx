import { Backdrop } from '../parts/Backdrop'
import { Building } from '../parts/Building'
import { Cloud } from '../parts/Cloud'
import { Person } from '../parts/Person'
import { Tree } from '../parts/Tree'

const SiteWelcome = () => (
  <>
    <Backdrop />
    <Cloud x={60} y={90} />
    <Cloud x={350} y={60} scale={1.2} />
    <Building x={200} y={430} width={210} floors={7} />
    <Building x={340} y={430} width={100} floors={4} paint="primary-lighter" />
    <path d="M170 430v-62a10 10 0 0 1 10-10h40a10 10 0 0 1 10 10v62z" className="illustration_tertiary" />
    <path d="M155 352h90l10 22H145z" className="illustration_secondary" />
    <Person x={395} y={430} scale={0.72} hair="bun" shirt="secondary" right={[64, -285]} />
    <Tree x={60} y={430} />
  </>
)

export default SiteWelcome
