import type { Unlisten } from '../bridge'

/** Adds an event listener. Returns a function that removes it. */
export function listenTo(target: EventTarget, event: string, listener: () => void): Unlisten {
  target.addEventListener(event, listener)
  return () => target.removeEventListener(event, listener)
}
