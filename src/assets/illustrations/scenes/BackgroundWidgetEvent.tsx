/*
 * Draws a faint calendar page and a star as a widget header.
 */
import { Header } from '../parts/Header'

/**
 * A line of 62 holds exactly three day squares: 10 + 16 + 10 + 16 + 10. The star has the same
 * outline as in Sparks, but in faint white.
 */
const BackgroundWidgetEvent = () => (
  <>
    <Header />
    <rect x={238} y={24} width={100} height={110} rx={12} className="illustration_primary" opacity={0.35} />
    <path d="M262 14v20M314 14v20" stroke="#fff" strokeWidth={7} strokeLinecap="round" opacity={0.2} />
    <path d="M238 50h100" stroke="#fff" strokeWidth={4} opacity={0.16} />
    <path
      d="M258 68h62M258 86h62M258 104h62"
      stroke="#fff"
      strokeWidth={10}
      strokeDasharray="10 16"
      opacity={0.16}
    />
    <path d="M198 40q3 15 18 18-15 3-18 18-3-15-18-18 15-3 18-18z" fill="#fff" opacity={0.16} />
  </>
)

export default BackgroundWidgetEvent
