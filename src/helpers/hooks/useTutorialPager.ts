import { useEffect, useState } from 'react'
import type { AppHistory } from '../history'

interface TutorialPager {
  content: readonly unknown[]
  /** Records that the tutorial was seen. */
  viewTutorials?: () => void
  redirectTo: string
  history: Pick<AppHistory, 'replace'>
  label: (key: string) => string
}

/**
 * The state of a tutorial with several pages: its button opens the next page, and leaves the tutorial after the last
 * one.
 */
export function useTutorialPager({ content, viewTutorials, redirectTo, history, label }: TutorialPager) {
  const [index, setIndex] = useState(0)
  const isOver = index >= content.length

  useEffect(() => {
    if (isOver) history.replace(redirectTo)
  }, [isOver, history, redirectTo])

  const isLastPage = index === content.length - 1
  const showNext = () => {
    viewTutorials?.()
    setIndex(index + 1)
  }
  return { index, actions: [{ label: label(isLastPage ? 'Ref: ok' : 'next'), action: showNext }] }
}
