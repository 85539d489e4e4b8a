import { useEffect, useEffectEvent } from 'react'
import { isByBackButton } from '../backButton'
import { history } from '../history'

/**
 * While a page has an inner step to go back to, or an open dialog to close, the title bar's, the browser's and the
 * phone's back button do that instead of leaving the page.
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
