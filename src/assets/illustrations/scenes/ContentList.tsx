/*
 * Draws a person with a tablet beside two content cards, each with a picture above its text.
 */
import { Backdrop } from '../parts/Backdrop'
import { Person } from '../parts/Person'
import { Sheet } from '../parts/Sheet'

/**
 * The pictures end at 76, where the mountains and the half circle also rest, and the text starts
 * at 92. The hands are aimed at 344, 250 and 396, 250; the tablet spans 334 to 406 and is painted
 * last, so it covers them.
 */
const ContentList = () => (
  <>
    <Backdrop />
    <Sheet x={70} y={80} width={220} height={140} lines={[0.6, 0.9]} from={92}>
      <rect x={14} y={14} width={192} height={62} rx={8} className="illustration_secondary" />
      <path d="M30 76l34-34 24 22 30-38 50 50z" className="illustration_primary-lighter" />
    </Sheet>
    <Sheet x={70} y={240} width={220} height={140} lines={[0.75, 0.5]} from={92}>
      <rect x={14} y={14} width={192} height={62} rx={8} className="illustration_tertiary" />
      <path d="M70 76a40 40 0 0 1 80 0z" fill="#fff" opacity={0.6} />
    </Sheet>
    <Person x={370} y={430} hair="bun" left={[-26, -180]} right={[26, -180]} shirt="primary_default" />
    <rect x={334} y={218} width={72} height={50} rx={7} className="illustration_primary" />
  </>
)

export default ContentList
