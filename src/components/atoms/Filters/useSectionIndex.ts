import { useEffect, useState, type RefObject } from 'react'
import { getScrollBehavior } from '@/helpers/getScrollBehavior'
import type { SectionRefs } from './filterProps'

const JUMP_DURATION = 750
const SETTLING_TIME = 100

/** For a row of buttons that scroll to the sections of a list: the active button follows the page's scroll position. */
export function useSectionIndex(
  line: RefObject<HTMLElement | null>,
  sectionRefs: SectionRefs | undefined,
  givenIndex = 0,
) {
  const [activeIndex, setActiveIndex] = useState(givenIndex)
  const [lastGivenIndex, setLastGivenIndex] = useState(givenIndex)
  const [isJumping, setIsJumping] = useState(false)

  if (givenIndex !== lastGivenIndex) {
    setLastGivenIndex(givenIndex)
    // While the page scrolls to the pressed section, those that it passes don't become active.
    if (!isJumping) setActiveIndex(givenIndex)
  }

  useEffect(() => {
    if (!sectionRefs) return undefined
    const timer = isJumping
      ? setTimeout(() => setIsJumping(false), JUMP_DURATION)
      : setTimeout(() => centre(line.current, activeIndex), SETTLING_TIME)
    return () => clearTimeout(timer)
  }, [line, sectionRefs, activeIndex, isJumping])

  const jumpTo = (index: number) => {
    setActiveIndex(index)
    setIsJumping(true)
    sectionRefs?.current[index]?.scrollIntoView({ behavior: getScrollBehavior() })
  }

  return { activeIndex, jumpTo }
}

function centre(line: HTMLElement | null, index: number) {
  const button = line?.children[index]
  if (!line || !(button instanceof HTMLElement)) return
  const left = button.offsetLeft + button.offsetWidth / 2 - line.clientWidth / 2
  line.scrollTo({ left, behavior: getScrollBehavior() })
}
