import { useContext, useEffect, useEffectEvent, useRef, type KeyboardEvent } from 'react'
import { ComboBoxStateContext } from 'react-aria-components/ComboBox'

interface EnteredText {
  isTyping: boolean
  /** Whether the options for the typed text are still loading. */
  isLoading: boolean
  /** Selects the option that matches the typed text; returns false if there is none. */
  selectMatch: () => boolean
}

/** Enter selects the option that matches the typed text, once the options for that text have loaded. */
export function useEnter({ isTyping, isLoading, selectMatch }: EnteredText) {
  const state = useContext(ComboBoxStateContext)
  const isWaiting = useRef(false)

  const enter = () => {
    isWaiting.current = isLoading
    if (!isLoading && selectMatch()) state?.close()
  }
  const enterAfterLoading = useEffectEvent(() => {
    if (isWaiting.current) enter()
  })
  useEffect(() => {
    if (!isLoading) enterAfterLoading()
  }, [isLoading])

  return {
    cancelEnter: () => {
      isWaiting.current = false
    },
    // By default, Enter restores the previously selected option.
    onKeyDownCapture: (event: KeyboardEvent) => {
      const isChoosing = event.nativeEvent.isComposing || state?.selectionManager.focusedKey !== null
      if (event.key !== 'Enter' || !isTyping || isChoosing) return
      event.preventDefault()
      event.stopPropagation()
      enter()
    },
  }
}
