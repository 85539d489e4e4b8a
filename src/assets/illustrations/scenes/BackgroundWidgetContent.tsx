/*
 * Draws a faint widget header with two tilted pages, the front one with a picture and text.
 */
import { Header } from '../parts/Header'

/**
 * The front page turns around its own centre, 314, 75. Its content repeats that rotation, or it
 * would slide off the page.
 */
const BackgroundWidgetContent = () => (
  <>
    <Header />
    <g className="illustration_primary" opacity={0.35}>
      <rect x={212} y={26} width={84} height={110} rx={8} transform="rotate(-8 254 80)" />
      <rect x={272} y={20} width={84} height={110} rx={8} transform="rotate(7 314 75)" />
    </g>
    <g transform="rotate(7 314 75)" opacity={0.16} fill="#fff">
      <rect x={284} y={32} width={60} height={30} rx={4} />
      <path d="M284 72h60v5h-60zM284 84h60v5h-60zM284 96h36v5h-36z" />
    </g>
  </>
)

export default BackgroundWidgetContent
