/*
 * Draws a phone with a form for something new, surrounded by three tiles for kinds of request.
 */
import { EditionPhotoIcon } from '@/assets/icons/legacy/EditionPhotoIcon'
import { ServiceRequestIcon } from '@/assets/icons/line/ServiceRequestIcon'
import { ToolIcon } from '@/assets/icons/legacy/ToolIcon'
import { Backdrop } from '../parts/Backdrop'
import { Badge } from '../parts/Badge'
import { Phone } from '../parts/Phone'
import { Tile } from '../parts/Tile'

/**
 * The phone's content uses its unscaled units, where 70 is the middle: the bar at 28 with width 84
 * is centred there. Scaled by 1.2, the phone spans 170 to 338, so the tiles, ending at 126 on the
 * left and starting at 378 on the right, stay clear of it.
 */
const CreateRequest = () => (
  <>
    <Backdrop />
    <Phone x={170} y={75} scale={1.2}>
      <Badge x={70} y={95} mark="plus" paint="secondary" scale={1.1} />
      <rect x={28} y={150} width={84} height={9} rx={4.5} className="illustration_primary-light" />
      <rect x={40} y={170} width={60} height={9} rx={4.5} className="illustration_primary-lighter" />
      <rect x={24} y={204} width={92} height={26} rx={13} className="illustration_primary_default" />
    </Phone>
    <Tile x={50} y={120} paint="tertiary" icon={ToolIcon} />
    <Tile x={378} y={90} paint="primary-light" icon={ServiceRequestIcon} />
    <Tile x={385} y={270} paint="secondary" icon={EditionPhotoIcon} />
  </>
)

export default CreateRequest
