/*
 * Keeps the positions of the open sections in state and offers a check and a toggle for them.
 */
import { useState } from 'react'
import type { ListSection } from '@/components/molecules/TilesList/types'

/** The state of the main sections, by position. It is reset when the sections' titles change. */
export function useOpenSections<Item>(sections: ListSection<Item>[], isSingle = false) {
  // Compared as a string, so a new array with equal titles doesn't reset anything.
  const titles = JSON.stringify(sections.map(({ title }) => title))
  const [lastTitles, setLastTitles] = useState(titles)
  const [openPositions, setOpenPositions] = useState(() => getInitialPositions(sections, isSingle))

  // Setting state while rendering makes React render again at once, before the old positions reach
  // the screen. Storing the new titles ends the repetition.
  if (titles !== lastTitles) {
    setLastTitles(titles)
    setOpenPositions(getInitialPositions(sections, isSingle))
  }

  const isOpen = (position: number) => openPositions.includes(position)
  const toggle = (position: number) => {
    if (isOpen(position)) setOpenPositions(openPositions.filter(open => open !== position))
    else setOpenPositions(isSingle ? [position] : [...openPositions, position])
  }
  return { isOpen, toggle }
}

/**
 * In single mode only position 0 qualifies; if that one is collapsed by default, none starts open.
 */
const getInitialPositions = <Item>(sections: ListSection<Item>[], isSingle: boolean) =>
  [...sections.keys()].filter(
    position => !sections[position]?.isCollapsedByDefault && (!isSingle || position === 0),
  )
