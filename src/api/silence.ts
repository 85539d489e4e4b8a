import { SECOND } from '@/config/constants'

declare global {
  /** Since when the gateway has answered nothing that it was asked; the script that asks early notes it as well. */
  var unansweredSince: number | undefined
}

export const noteQuestion = () => void (globalThis.unansweredSince ??= performance.now())
export const noteAnswer = () => void (globalThis.unansweredSince = undefined)

/** How long the gateway may hold back what the device can show. */
const PATIENCE = SECOND / 2

/** What is left of that time; nothing where the gateway is known to be silent. */
export function getPatience() {
  const silence = performance.now() - (globalThis.unansweredSince ?? performance.now())
  return Math.max(PATIENCE - silence, 0)
}
