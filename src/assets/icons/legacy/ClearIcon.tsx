import { drawing, square } from '@/assets/drawing'
import { Solid } from '../Solid'

export const ClearIcon = drawing(
  square(24),
  <Solid
    paint="currentColor"
    d="M12 3a9 9 0 1 1 0 18a9 9 0 1 1 0 -18ZM8.47 9.53L14.47 15.53A.75 .75 0 0 0 15.53 14.47L9.53 8.47A.75 .75 0 0 0 8.47 9.53ZM14.47 8.47L8.47 14.47A.75 .75 0 0 0 9.53 15.53L15.53 9.53A.75 .75 0 0 0 14.47 8.47Z"
  />,
)
