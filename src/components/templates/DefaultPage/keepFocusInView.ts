import type { KeyboardEvent } from 'react'
import barStyles from '../BottomBar/floatingBar.module.css'

const GAP = 16

function isStickyAtTop(element: Element) {
  const { position, top } = getComputedStyle(element)
  return position === 'sticky' && top !== 'auto'
}

/** The lower edge of what sticks over the element's top, such as the heading of a list; undefined if nothing does. */
function findLowerEdge(element: Element) {
  const { left, width, top } = element.getBoundingClientRect()
  for (let cover = document.elementFromPoint(left + width / 2, top + 1); cover; cover = cover.parentElement) {
    if (cover.contains(element)) return undefined
    if (isStickyAtTop(cover)) return cover.getBoundingClientRect().bottom
  }
  return undefined
}

function scrollFromBelowHeadings(page: Element, focused: Element) {
  const edge = findLowerEdge(focused)
  if (edge !== undefined) page.scrollBy({ top: focused.getBoundingClientRect().top - edge - GAP })
}

function scrollFromBehindBar(page: Element, bar: Element, element: Element) {
  const cover = bar.getBoundingClientRect()
  const focused = element.getBoundingClientRect()
  const isCovered =
    focused.right > cover.left &&
    focused.left < cover.right &&
    focused.bottom > cover.top &&
    focused.top < cover.bottom
  if (isCovered) page.scrollBy({ top: focused.bottom - cover.top + GAP })
}

/**
 * When Tab moves the focus to an element behind the floating bar or a sticky heading, scrolls it into view. Clicks and
 * taps don't scroll, because the target would move away under the finger or mouse.
 */
export function keepFocusInView({ key, target, currentTarget: page }: KeyboardEvent<HTMLElement>) {
  if (key !== 'Tab' || !(target instanceof Element)) return
  const bar = page.querySelector(`.${barStyles.floating}`)
  if (bar?.contains(target)) return
  if (bar) scrollFromBehindBar(page, bar, target)
  scrollFromBelowHeadings(page, target)
}
