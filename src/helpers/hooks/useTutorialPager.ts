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

/** Leads through the pages of a tutorial by one button, and leaves after the last. */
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
