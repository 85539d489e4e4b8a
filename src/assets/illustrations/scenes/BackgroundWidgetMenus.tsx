/*
 * Draws a faint plate between a fork and a knife as a widget header.
 */
import { Header } from '../parts/Header'

/**
 * The ring and the cutlery set no fill, so they inherit it and need none to show as outlines.
 */
const BackgroundWidgetMenus = () => (
  <>
    <Header />
    <circle cx={276} cy={66} r={50} className="illustration_primary" opacity={0.35} />
    <circle cx={276} cy={66} r={33} stroke="#fff" strokeWidth={4} opacity={0.16} />
    <path
      d="M196 22v22a10 10 0 0 0 20 0V22M206 22v92M344 114V22q-14 12-14 44h14"
      stroke="#fff"
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
      opacity={0.2}
    />
  </>
)

export default BackgroundWidgetMenus
