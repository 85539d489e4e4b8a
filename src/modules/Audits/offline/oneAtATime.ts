const lastOnPage = new Map<string, Promise<unknown>>()

/** For phones without the Web Locks API, where the client has only one page. */
function oneAtATimeOnPage<Result>(name: string, work: () => Promise<Result>) {
  const turn = (lastOnPage.get(name) ?? Promise.resolve()).then(work)
  lastOnPage.set(
    name,
    turn.catch(() => undefined),
  )
  return turn
}

/** Another tab may have been suspended in the middle of its work. */
const LOCK_TIMEOUT = 60_000

/** Runs work with the same name one after the other, in all tabs. Rejects if that takes too long. */
export const oneAtATime = <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator
    ? navigator.locks.request(name, { signal: AbortSignal.timeout(LOCK_TIMEOUT) }, work)
    : oneAtATimeOnPage(name, work)

/** Keeps a write that is sent at once and a queued one for the same audit from overtaking each other. */
export const oneAtATimeFor = <Result>(inviteId: string, work: () => Promise<Result>) =>
  oneAtATime(`audit ${inviteId}`, work)
