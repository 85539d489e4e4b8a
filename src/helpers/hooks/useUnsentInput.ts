import { useEffect, useSyncExternalStore } from 'react'

const dirtyForms = new Set<symbol>()

/** Whether a form on screen holds what a user typed and has not sent. */
export const hasUnsentInput = () => dirtyForms.size > 0

/** The next step of a form takes a moment to open. */
const TIME_BETWEEN_STEPS = 500
let isTyping = false
const listeners = new Set<() => void>()

function watchTyping(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

function tellTyping() {
  isTyping = hasUnsentInput()
  for (const listener of listeners) listener()
}

/** Whether the user is in the middle of a form, of which no step must be taken from under their hands. */
export const useIsTyping = () => useSyncExternalStore(watchTyping, () => isTyping)

export const untilNothingIsTyped = () =>
  new Promise<void>(resolve => {
    const look = () => {
      if (isTyping) return
      stop()
      resolve()
    }
    const stop = watchTyping(look)
    look()
  })

/** Keeps the page from reloading by itself while the form is dirty. */
export function useUnsentInput(isDirty: boolean) {
  useEffect(() => {
    if (!isDirty) return undefined
    const form = Symbol('form')
    dirtyForms.add(form)
    tellTyping()
    return () => {
      dirtyForms.delete(form)
      setTimeout(tellTyping, TIME_BETWEEN_STEPS)
    }
  }, [isDirty])
}
