import { useEffect, useEffectEvent } from 'react'
import { isByBackButton } from '../backButton'
import { history } from '../history'

/**
 * On the first page of a tab, Android's browsers would leave the client instead of asking its history. They ask close
 * watchers first, each of them once. Elsewhere these only listen to Escape, which is no step back.
 */
function watchAndroidsBack(goBack: () => void) {
  if (!('CloseWatcher' in window) || !navigator.userAgent.includes('Android')) return undefined
  let watcher: CloseWatcher
  const watch = () => {
    watcher = new CloseWatcher()
    watcher.addEventListener('close', () => {
      goBack()
      watch()
    })
  }
  watch()
  return () => watcher.destroy()
}

/**
 * While a page has an inner step to go back to, or an open dialog to close, the title bar's, the browser's and the
 * phone's back button do that instead of leaving the page.
 */
export function useInnerBack(hasInnerStep: boolean, takeStepBack: () => void) {
  const goBack = useEffectEvent(takeStepBack)
  useEffect(() => {
    if (!hasInnerStep) return undefined
    const stopWatching = watchAndroidsBack(() => goBack())
    const unblock = history.block((next, action) => {
      const isBack = action === 'POP' || isByBackButton(next)
      if (isBack) goBack()
      return isBack
    })
    return () => {
      stopWatching?.()
      unblock()
    }
  }, [hasInnerStep])
}
