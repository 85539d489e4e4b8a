export interface Answer {
  status: number
  text: string
}

declare global {
  /** What a script of its own has asked the gateway while the client was on its way, by address. */
  var earlyAnswers: Map<string, Promise<Answer>> | undefined
}

/** From here on the client asks itself, and the script, if it comes later, leaves it to that. */
export const takeOverAsking = () => void (globalThis.earlyAnswers ??= new Map())

/** The answer that is on its way already; it serves one request. */
export function takeEarlyAnswer(method: string, url: string) {
  const answer = method === 'GET' ? globalThis.earlyAnswers?.get(url) : undefined
  globalThis.earlyAnswers?.delete(url)
  return answer
}

/** What nobody has asked for while the client started is not for later. */
export const forgetEarlyAnswers = () => globalThis.earlyAnswers?.clear()
