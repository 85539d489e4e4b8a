import type { Unlisten } from '../bridge'

/** Listens to an event of the browser until the returned function is called. */
export function listenTo(target: EventTarget, event: string, listener: () => void): Unlisten {
  target.addEventListener(event, listener)
  return () => target.removeEventListener(event, listener)
}
