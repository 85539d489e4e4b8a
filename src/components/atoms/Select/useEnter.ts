import { useContext, useEffect, useEffectEvent, useRef, type KeyboardEvent } from 'react'
import { ComboBoxStateContext } from 'react-aria-components/ComboBox'

interface EnteredText {
  isTyping: boolean
  /** Whether the options for the typed text are still on their way. */
  isLoading: boolean
  /** Chooses the option that the typed text means; false if there is none. */
  chooseMeant: () => boolean
}

/** Enter takes the option that the typed text means, as soon as the options for that text are there. */
export function useEnter({ isTyping, isLoading, chooseMeant }: EnteredText) {
  const state = useContext(ComboBoxStateContext)
  const isWaiting = useRef(false)

  const enter = () => {
    isWaiting.current = isLoading
    if (!isLoading && chooseMeant()) state?.close()
  }
  const enterLate = useEffectEvent(() => {
    if (isWaiting.current) enter()
  })
  useEffect(() => {
    if (!isLoading) enterLate()
  }, [isLoading])

  return {
    forgetEnter: () => {
      isWaiting.current = false
    },
    // By itself the control would fall back on the option that was chosen before.
    onKeyDownCapture: (event: KeyboardEvent) => {
      const isChoosing = event.nativeEvent.isComposing || state?.selectionManager.focusedKey !== null
      if (event.key !== 'Enter' || !isTyping || isChoosing) return
      event.preventDefault()
      event.stopPropagation()
      enter()
    },
  }
}
