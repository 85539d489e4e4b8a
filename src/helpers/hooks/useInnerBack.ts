import { useEffect, useEffectEvent } from 'react'
import { isByBackButton } from '../backButton'
import { history } from '../history'

/**
 * While there is a step inside the page to go back to, or a window above it to close, every way back takes that step
 * and stays on the page.
 */
export function useInnerBack(hasInnerStep: boolean, takeStepBack: () => void) {
  const goBack = useEffectEvent(takeStepBack)
  useEffect(() => {
    if (!hasInnerStep) return undefined
    return history.block((next, action) => {
      const isBack = action === 'POP' || isByBackButton(next)
      if (isBack) goBack()
      return isBack
    })
  }, [hasInnerStep])
}
