import type { KeyboardEvent } from 'react'
import barStyles from '../BottomBar/floatingBar.module.css'

const GAP = 16

/**
 * Scrolls what the Tab key has led to out from behind the bar of buttons that floats over the page's end. Nothing
 * moves for a finger or a mouse, which would miss what they press.
 */
export function keepFocusInView({ key, target, currentTarget: page }: KeyboardEvent<HTMLElement>) {
  const bar = page.querySelector(`.${barStyles.floating}`)
  if (key !== 'Tab' || !bar || !(target instanceof Element) || bar.contains(target)) return
  const cover = bar.getBoundingClientRect()
  const focused = target.getBoundingClientRect()
  const isCovered =
    focused.right > cover.left &&
    focused.left < cover.right &&
    focused.bottom > cover.top &&
    focused.top < cover.bottom
  if (isCovered) page.scrollBy({ top: focused.bottom - cover.top + GAP })
}
