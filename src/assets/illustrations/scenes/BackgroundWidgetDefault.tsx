/*
 * Draws a faint skyline of four buildings as a widget header.
 */
import { Header } from '../parts/Header'

/**
 * The windows are dashes of 6 with gaps of 4, so a line of 26 gives three windows and one of 18
 * gives two.
 */
const BackgroundWidgetDefault = () => (
  <>
    <Header />
    <g className="illustration_primary" opacity={0.35}>
      <path d="M150 120V70a4 4 0 0 1 4-4h34a4 4 0 0 1 4 4v50zM198 120V38a4 4 0 0 1 4-4h42a4 4 0 0 1 4 4v82zM254 120V58a4 4 0 0 1 4-4h36a4 4 0 0 1 4 4v62zM304 120V82a4 4 0 0 1 4-4h40a4 4 0 0 1 4 4v38z" />
    </g>
    <path
      d="M162 80h18M162 94h18M210 50h26M210 64h26M210 78h26M210 92h26M266 70h20M266 84h20M266 98h20M316 94h24"
      stroke="#fff"
      strokeWidth={5}
      strokeDasharray="6 4"
      opacity={0.16}
    />
  </>
)

export default BackgroundWidgetDefault
