export const sleep = (milliseconds: number) =>
  new Promise<void>(resolve => {
    setTimeout(resolve, milliseconds)
  })

/** Resolves with undefined on timeout; the work itself is not aborted. */
export const inTime = <Result>(work: Promise<Result>, timeout: number) =>
  Promise.race([work, sleep(timeout).then(() => undefined)])

export const waitSeconds = (seconds: number) => sleep(seconds * 1000)

/** Resolves with the first matching element, as soon as there is one. */
export function waitForElement<Match extends Element = Element>(selector: string): Promise<Match> {
  const present = document.querySelector<Match>(selector)
  if (present) return Promise.resolve(present)

  return new Promise(resolve => {
    const observer = new MutationObserver(() => {
      const added = document.querySelector<Match>(selector)
      if (!added) return
      observer.disconnect()
      resolve(added)
    })
    observer.observe(document.body, { childList: true, subtree: true })
  })
}
