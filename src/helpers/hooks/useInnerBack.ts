import { useEffect, useEffectEvent } from 'react'
import { type AppLocation, history } from '../history'

/** The page's own back button leads to the last page by its path. */
const isByBackButton = ({ state }: AppLocation) =>
  Boolean((state as { fromBackButton?: boolean } | null)?.fromBackButton)

/** While there is a step inside the page to go back to, every way back takes that step and stays on the page. */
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
