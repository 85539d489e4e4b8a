import { isByBackButton } from './backButton'

export type HistoryAction = 'PUSH' | 'REPLACE' | 'POP'

export interface AppLocation<State = unknown> {
  pathname: string
  search: string
  hash: string
  state: State
  key: string
}

export type To = string | { pathname?: string; search?: string; hash?: string; state?: unknown }
type Listener = (location: AppLocation, action: HistoryAction) => void
type Blocker = (location: AppLocation, action: HistoryAction) => boolean

interface Entry {
  key: string
  index: number
  state: unknown
  /** With their queries. */
  paths: string[]
}

/** Safari limits the size of all entries together. */
const MAX_PATHS = 100

/** A page stays one entry when its query changes, so that the way out doesn't lead through every search. */
function addPath(paths: string[], location: AppLocation, action: HistoryAction) {
  const { pathname, search } = location
  const before = action === 'REPLACE' || isByBackButton(location) ? paths.slice(0, -1) : paths
  const isSamePage = before.at(-1)?.split('?', 1)[0] === pathname
  return [...(isSamePage ? before.slice(0, -1) : before), pathname + search].slice(-MAX_PATHS)
}

const getOwnPath = () => window.location.pathname + window.location.search

const newKey = () => Math.random().toString(36).slice(2, 10)

const withPrefix = (mark: string, part = '') => (part === '' || part.startsWith(mark) ? part : mark + part)

const createHref = (to: To) =>
  typeof to === 'string' ? to : `${to.pathname ?? ''}${withPrefix('?', to.search)}${withPrefix('#', to.hash)}`

function resolve(to: To, state: unknown): AppLocation {
  const { pathname, search, hash } = new URL(createHref(to), window.location.href)
  const ownState = typeof to === 'string' ? undefined : to.state
  return {
    // Two slashes at the start would name another host.
    pathname: pathname.replace(/^\/*/, '/'),
    search,
    hash,
    state: state ?? ownState ?? null,
    key: newKey(),
  }
}

/** The history that the router and code outside the components share; `location` changes synchronously. */
function createHistory() {
  const listeners = new Set<Listener>()
  const blockers = new Set<Blocker>()
  const pendingMoves: [AppLocation, HistoryAction][] = []
  let entry = readEntry(0, [getOwnPath()])
  let location = readLocation()
  let action: HistoryAction = 'POP'
  let isUndoingPop = false
  /** By index. After a reload, it has only the pages since then. */
  const trail: AppLocation[] = []
  trail[entry.index] = location

  /**
   * Entries that the browser created itself, for the first page or a link to "#part", are empty; those of earlier
   * versions lack their paths.
   */
  function readEntry(index: number, paths: string[]): Entry {
    const kept = window.history.state as Entry | null
    if (kept?.paths) return kept
    const fresh = { key: newKey(), index, state: null, ...kept, paths: kept ? [getOwnPath()] : paths }
    window.history.replaceState(fresh, '')
    return fresh
  }

  function readLocation(): AppLocation {
    const { pathname, search, hash } = window.location
    return { pathname, search, hash, state: entry.state, key: entry.key }
  }

  /** The newest blocker is asked first: a dialog's before that of the page below it. */
  const isBlocked = (next: AppLocation, by: HistoryAction) =>
    [...blockers].toReversed().some(blocks => blocks(next, by))

  /** A listener may navigate again; the others still get every move, in order. */
  function settle(next: AppLocation, by: HistoryAction) {
    location = next
    action = by
    trail.length = entry.index
    trail.push(next)
    const isNotifying = pendingMoves.push([next, by]) > 1
    if (isNotifying) return
    try {
      // The list grows when a listener navigates.
      for (const move of pendingMoves) for (const listener of listeners) listener(...move)
    } finally {
      pendingMoves.length = 0
    }
  }

  function write(to: To, state: unknown, by: 'PUSH' | 'REPLACE') {
    const next = resolve(to, state)
    if (isBlocked(next, by)) return
    const nextEntry = {
      key: next.key,
      index: entry.index + (by === 'PUSH' ? 1 : 0),
      state: next.state,
      paths: addPath(entry.paths, next, by),
    }
    const address = next.pathname + next.search + next.hash
    if (by === 'PUSH') window.history.pushState(nextEntry, '', address)
    else window.history.replaceState(nextEntry, '', address)
    entry = nextEntry
    settle(next, by)
  }

  window.addEventListener('popstate', () => {
    if (isUndoingPop) {
      isUndoingPop = false
      return
    }
    const previous = entry
    entry = readEntry(previous.index + 1, previous.paths)
    const next = readLocation()
    if (isBlocked(next, 'POP')) {
      const distance = previous.index - entry.index
      entry = previous
      isUndoingPop = distance !== 0
      if (isUndoingPop) window.history.go(distance)
      return
    }
    settle(next, 'POP')
  })

  return {
    get location() {
      return location
    },
    get action() {
      return action
    },
    /** Whether this is the client's first page in this tab, so that there is nothing to go back to. */
    get isAtStart() {
      return entry.index === 0
    },
    /** Whether the user has gone back to the current page. */
    get isComingBack() {
      return action === 'POP' || isByBackButton(location)
    },
    /**
     * The paths by which the user came to the current page, which is the last. Each entry keeps its own, so a reload or
     * a step back in the browser doesn't change the way out.
     */
    get paths() {
      return entry.paths
    },
    /** The pages to which the user can go back one by one, and the current one, which is the last. */
    get trail() {
      return Object.values(trail)
    },
    push: (to: To, state?: unknown) => write(to, state, 'PUSH'),
    replace: (to: To, state?: unknown) => write(to, state, 'REPLACE'),
    go: (steps: number) => window.history.go(steps),
    goBack: () => window.history.go(-1),
    /** Lets blockers handle a step back, as for an open dialog; false if there was none to do so. */
    cancelBack: () => isBlocked(location, 'POP'),
    createHref,
    listen(listener: Listener) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    /** Cancels every navigation for which the blocker returns true. Returns a function that removes it. */
    block(blocker: Blocker) {
      blockers.add(blocker)
      return () => void blockers.delete(blocker)
    },
  }
}

export const history = createHistory()
export type AppHistory = typeof history
