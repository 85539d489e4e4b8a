import type { KeyboardEvent } from 'react'
import barStyles from '../BottomBar/floatingBar.module.css'

const GAP = 16

/**
 * When Tab moves the focus to an element behind the floating bar, scrolls it into view. Clicks and taps don't scroll,
 * because the target would move away under the finger or mouse.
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
