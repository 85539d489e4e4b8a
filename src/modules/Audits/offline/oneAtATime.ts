const lastOnPage = new Map<string, Promise<unknown>>()

/** For browsers without locks, where only one page is open at a time: the phone's. */
function oneAtATimeOnPage<Result>(name: string, work: () => Promise<Result>) {
  const turn = (lastOnPage.get(name) ?? Promise.resolve()).then(work)
  lastOnPage.set(
    name,
    turn.catch(() => undefined),
  )
  return turn
}

/** Another tab may have been put to sleep in the midst of its work. */
const LONGEST_WAIT = 60_000

/** Runs work of the same name one after the other, in all tabs of the client; whoever waits too long fails. */
export const oneAtATime = <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator
    ? navigator.locks.request(name, { signal: AbortSignal.timeout(LONGEST_WAIT) }, work)
    : oneAtATimeOnPage(name, work)

/** A write that goes out at once and one of the queue never overtake each other. */
export const oneAtATimeFor = <Result>(inviteId: string, work: () => Promise<Result>) =>
  oneAtATime(`audit ${inviteId}`, work)
