export interface Answer {
  status: number
  text: string
}

interface EarlyAnswer {
  answer: Promise<Answer>
  language: string
  /** Aborts the request. While it hangs, browsers hold back the next one to the same address. */
  giveUp: () => void
}

declare global {
  /** Requests that the prefetch script (`src/startup/early/`) sent while the client was still loading, by address. */
  var earlyAnswers: Map<string, EarlyAnswer> | undefined
}

/** The client now sends its own requests; a prefetch script that loads later finds the map and sends none. */
export const preventLatePrefetch = () => void (globalThis.earlyAnswers ??= new Map())

/**
 * The prefetched answer to a request, if there is one; each is used once. One in another language is given up: the
 * account may not know yet which language its user has chosen.
 */
export function takeEarlyAnswer(method: string, url: string, language: string | null, signal?: AbortSignal) {
  const early = method === 'GET' ? globalThis.earlyAnswers?.get(url) : undefined
  globalThis.earlyAnswers?.delete(url)
  if (early?.language !== language) {
    early?.giveUp()
    return undefined
  }
  signal?.addEventListener('abort', early.giveUp)
  return early.answer
}

/** Drops prefetched answers that the start did not use: they would be out of date later. */
export const forgetEarlyAnswers = () => globalThis.earlyAnswers?.clear()
