export const sleep = (milliseconds: number) =>
  new Promise<void>(resolve => {
    setTimeout(resolve, milliseconds)
  })

/** What the work brings, or undefined when that takes longer; the work goes on. */
export const inTime = <Result>(work: Promise<Result>, patience: number) =>
  Promise.race([work, sleep(patience).then(() => undefined)])

export const waitSeconds = (seconds: number) => sleep(seconds * 1000)

/** Completes with the first element that matches, as soon as the page has one. */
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
