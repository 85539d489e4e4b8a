import { useEffect, useSyncExternalStore } from 'react'

const dirtyForms = new Set<symbol>()

/** Whether a form on screen has input that has not been sent. */
export const hasUnsentInput = () => dirtyForms.size > 0

/** Between two steps of a form no form is dirty for a moment. */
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

/** Whether the user is filling in a form, so that nothing may navigate away from it or remount it. */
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

/** Keeps the client from reloading or leaving the page by itself while the form is dirty. */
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
