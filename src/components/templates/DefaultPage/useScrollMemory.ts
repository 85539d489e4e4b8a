import { useLayoutEffect, type RefObject } from 'react'
import { useLocation } from 'react-router'
import { isComingBack } from '@/helpers/backButton'

/** How far down users had come on each page when they left it. */
const places = new Map<string, number>()

/** Whoever moves the page has found another place. */
const OWN_MOVES = ['wheel', 'pointerdown', 'keydown']

/** Goes down to the place, as soon as the page reaches that far. Gives up with the place if it never did. */
function goTo(place: number, content: HTMLElement) {
  let missedPlace: number | undefined = place
  const growth = new ResizeObserver(() => {
    content.scrollTo(0, place)
    if (content.scrollTop >= place - 1) stop()
  })
  function stop() {
    missedPlace = undefined
    growth.disconnect()
    for (const move of OWN_MOVES) content.removeEventListener(move, stop)
  }
  for (const move of OWN_MOVES) content.addEventListener(move, stop, { passive: true })
  for (const part of content.children) growth.observe(part)
  return () => {
    const missed = missedPlace
    stop()
    return missed
  }
}

/** On the way back a page opens where the user had left it, else at its top; `main` lies in the part that scrolls. */
export function useScrollMemory(main: RefObject<HTMLElement | null>) {
  const { pathname } = useLocation()

  useLayoutEffect(() => {
    const content = main.current?.parentElement
    if (!content) return undefined
    const place = isComingBack() ? places.get(pathname) : undefined
    const giveUp = place ? goTo(place, content) : undefined
    return () => {
      places.set(pathname, giveUp?.() ?? content.scrollTop)
      content.scrollTo(0, 0)
    }
  }, [main, pathname])
}
