export interface Answer {
  status: number
  text: string
}

interface EarlyAnswer {
  answer: Promise<Answer>
  /** While it hangs, the browser would keep the next question of the same address waiting. */
  giveUp: () => void
}

declare global {
  /** What a script of its own has asked the gateway while the client was on its way, by address. */
  var earlyAnswers: Map<string, EarlyAnswer> | undefined
}

/** From here on the client asks itself, and the script, if it comes later, leaves it to that. */
export const takeOverAsking = () => void (globalThis.earlyAnswers ??= new Map())

/** The answer that is on its way already; it serves one request. */
export function takeEarlyAnswer(method: string, url: string, signal: AbortSignal | undefined) {
  const early = method === 'GET' ? globalThis.earlyAnswers?.get(url) : undefined
  globalThis.earlyAnswers?.delete(url)
  if (early) signal?.addEventListener('abort', early.giveUp)
  return early?.answer
}

/** What nobody has asked for while the client started is not for later. */
export const forgetEarlyAnswers = () => globalThis.earlyAnswers?.clear()
