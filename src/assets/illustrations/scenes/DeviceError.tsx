/*
 * Draws a phone that shows a warning sign above lines of text.
 */
import { Backdrop } from '../parts/Backdrop'
import { Phone } from '../parts/Phone'
import { Plant } from '../parts/Plant'

/**
 * The sign and the bars are centred on 70, half the phone's own width. At scale 1.22 the phone is
 * about 171 wide, so from 165 its middle comes to 250.
 */
const DeviceError = () => (
  <>
    <Backdrop />
    <Phone x={165} y={75} scale={1.22}>
      <path
        d="M62 72a9 9 0 0 1 16 0l34 60a9 9 0 0 1-8 14H36a9 9 0 0 1-8-14z"
        className="illustration_tertiary"
      />
      <path d="M70 92v22M70 129v.1" stroke="#fff" strokeWidth={8} strokeLinecap="round" />
      <rect x={34} y={172} width={72} height={8} rx={4} className="illustration_primary-light" />
      <rect x={24} y={190} width={92} height={8} rx={4} className="illustration_primary-lighter" />
      <rect x={44} y={208} width={52} height={8} rx={4} className="illustration_primary-lighter" />
    </Phone>
    <Plant x={100} y={430} scale={0.9} />
  </>
)

export default DeviceError
