/*
 * Draws a feedback form with three moods, a text field and a button, and a pencil writing on it.
 */
import { Backdrop } from '../parts/Backdrop'
import { Face } from '../parts/Face'
import { Pencil } from '../parts/Pencil'
import { Sheet } from '../parts/Sheet'

/**
 * The faces are 70 apart around 130, half the sheet's width. The pencil is placed in the scene,
 * not in the sheet: 268, 278 is 158, 208 from the sheet's corner, which lies in the text field.
 */
const FeedbackForm = () => (
  <>
    <Backdrop />
    <Sheet x={110} y={70} width={260} height={330} lines={[0.6]} from={34}>
      <Face x={60} y={100} mood="sad" />
      <Face x={130} y={100} mood="calm" />
      <Face x={200} y={100} mood="glad" />
      <rect x={24} y={155} width={212} height={90} rx={12} className="illustration_primary-lightest" />
      <rect x={40} y={175} width={150} height={9} rx={4.5} className="illustration_primary-light" />
      <rect x={40} y={197} width={110} height={9} rx={4.5} className="illustration_primary-light" />
      <rect x={24} y={268} width={110} height={34} rx={17} className="illustration_primary_default" />
    </Sheet>
    <Pencil x={268} y={278} turn={-28} scale={1.3} />
  </>
)

export default FeedbackForm
