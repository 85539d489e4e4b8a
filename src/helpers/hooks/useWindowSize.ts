import { useSyncExternalStore } from 'react'
import { DEFAULT_FONT_SIZE } from '@/config/windowWidths'

/** Cached, because reading it forces a layout. */
let fontScale: number | undefined

const readFontScale = () =>
  parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE

/** The window's size in pixels, as our media queries measure it: with a font of twice the size it counts half. */
export function getWindowSize() {
  fontScale ??= readFontScale()
  return { width: window.innerWidth / fontScale, height: window.innerHeight / fontScale }
}

/** The font size may have changed when the user comes back to the window from the browser's settings. */
const EVENTS = ['resize', 'focus']

function listen(onChange: () => void) {
  const measureAgain = () => {
    fontScale = undefined
    onChange()
  }
  EVENTS.forEach(event => window.addEventListener(event, measureAgain))
  return () => EVENTS.forEach(event => window.removeEventListener(event, measureAgain))
}

export function useWindowSize() {
  const width = useSyncExternalStore(listen, () => getWindowSize().width)
  const height = useSyncExternalStore(listen, () => getWindowSize().height)
  return { width, height }
}
