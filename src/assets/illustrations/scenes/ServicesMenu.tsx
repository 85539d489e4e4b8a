/*
 * Draws a person choosing from a grid of service tiles.
 */
import { BusTimetableIcon } from '@/assets/icons/legacy/BusTimetableIcon'
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { ContentIcon } from '@/assets/icons/line/ContentIcon'
import { FacilitiesIcon } from '@/assets/icons/line/FacilitiesIcon'
import { RestaurantIcon } from '@/assets/icons/legacy/RestaurantIcon'
import { ServiceRequestIcon } from '@/assets/icons/line/ServiceRequestIcon'
import { SurveyIcon } from '@/assets/icons/line/SurveyIcon'
import { Backdrop } from '../parts/Backdrop'
import { Person } from '../parts/Person'
import { Tile } from '../parts/Tile'

/**
 * Columns and rows are 90 apart, which leaves gaps of 14 between tiles of 76. Rows two and three
 * have no third tile, because the person stands there, with the left hand aimed at 260, 194. Icons
 * are passed as components, not elements, since Tile sets their position, size and white colour
 * itself.
 */
const ServicesMenu = () => (
  <>
    <Backdrop />
    <Tile x={75} y={90} paint="primary_default" icon={RestaurantIcon} />
    <Tile x={165} y={90} paint="secondary" icon={ServiceRequestIcon} />
    <Tile x={255} y={90} paint="tertiary" icon={CalendarIcon} />
    <Tile x={75} y={180} paint="tertiary" icon={BusTimetableIcon} />
    <Tile x={165} y={180} paint="primary-light" icon={ContentIcon} />
    <Tile x={75} y={270} paint="secondary" icon={FacilitiesIcon} />
    <Tile x={165} y={270} paint="primary_default" icon={SurveyIcon} />
    <Person x={372} y={430} shirt="secondary" left={[-112, -236]} />
  </>
)

export default ServicesMenu
