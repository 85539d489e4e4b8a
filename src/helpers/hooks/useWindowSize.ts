import { useSyncExternalStore } from 'react'
import { DEFAULT_FONT_SIZE } from '@/config/constants'

/** Cached, because reading it forces a layout. */
let fontScale: number | undefined

const readFontScale = () =>
  parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE

/** The window's size in the pixels of our media queries: with a font size of twice the default, it is half as large. */
export function getWindowSize() {
  fontScale ??= readFontScale()
  return { width: window.innerWidth / fontScale, height: window.innerHeight / fontScale }
}

/** The user may have changed the font size in the browser's settings. */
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
