import { useContext, useEffect, useEffectEvent, type KeyboardEvent, type RefObject } from 'react'
import { ComboBoxStateContext } from 'react-aria-components/ComboBox'

export interface EnteredText {
  isTyping: boolean
  /** Whether the options for the typed text are still loading. */
  isLoading: boolean
  /** Selects the option that matches the typed text; returns false if there is none. */
  selectMatch: () => boolean
  /** Whether Enter was pressed while the options were loading. The typed text then stays, even if the user moves on. */
  waitingEnterRef: RefObject<boolean>
  stopTyping: () => void
}

/** Enter selects the option that matches the typed text, once the options for that text have loaded. */
export function useEnter({ isTyping, isLoading, selectMatch, waitingEnterRef, stopTyping }: EnteredText) {
  const state = useContext(ComboBoxStateContext)

  const enter = () => {
    waitingEnterRef.current = isLoading
    if (!isLoading && selectMatch()) state?.close()
  }
  const enterAfterLoading = useEffectEvent(() => {
    if (!waitingEnterRef.current) return
    enter()
    if (!state?.isFocused) stopTyping()
  })
  useEffect(() => {
    if (!isLoading) enterAfterLoading()
  }, [isLoading])

  return {
    cancelEnter: () => {
      waitingEnterRef.current = false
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
