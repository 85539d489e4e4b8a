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
}

const newKey = () => Math.random().toString(36).slice(2, 10)

const withMark = (mark: string, part = '') => (part === '' || part.startsWith(mark) ? part : mark + part)

const createHref = (to: To) =>
  typeof to === 'string' ? to : `${to.pathname ?? ''}${withMark('?', to.search)}${withMark('#', to.hash)}`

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

/** One browser history for the router and for code outside the screens; a move takes effect at once. */
function createHistory() {
  const listeners = new Set<Listener>()
  const blockers = new Set<Blocker>()
  const unheard: [AppLocation, HistoryAction][] = []
  let entry = readEntry(0)
  let location = readLocation()
  let action: HistoryAction = 'POP'
  let isUndoingPop = false

  /** An entry that the browser made itself, for the first page or a link to "#part", gets its place written down. */
  function readEntry(index: number): Entry {
    const kept = window.history.state as Entry | null
    if (typeof kept?.index === 'number') return kept
    const fresh = { key: newKey(), index, state: null }
    window.history.replaceState(fresh, '')
    return fresh
  }

  function readLocation(): AppLocation {
    const { pathname, search, hash } = window.location
    return { pathname, search, hash, state: entry.state, key: entry.key }
  }

  /** The last to come lies above the others, as a window above its page. */
  const isBlocked = (next: AppLocation, by: HistoryAction) =>
    [...blockers].toReversed().some(blocks => blocks(next, by))

  /** Listeners may move on at once; all of them still hear of every move, in its order. */
  function settle(next: AppLocation, by: HistoryAction) {
    location = next
    action = by
    const isTelling = unheard.push([next, by]) > 1
    if (isTelling) return
    try {
      // The list grows while a listener moves on.
      for (const move of unheard) for (const listener of listeners) listener(...move)
    } finally {
      unheard.length = 0
    }
  }

  function write(to: To, state: unknown, by: 'PUSH' | 'REPLACE') {
    const next = resolve(to, state)
    if (isBlocked(next, by)) return
    const nextEntry = { key: next.key, index: entry.index + (by === 'PUSH' ? 1 : 0), state: next.state }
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
    entry = readEntry(previous.index + 1)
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
    /** Whether the client has shown nothing before this page, so that there is no way back. */
    get isAtStart() {
      return entry.index === 0
    },
    push: (to: To, state?: unknown) => write(to, state, 'PUSH'),
    replace: (to: To, state?: unknown) => write(to, state, 'REPLACE'),
    go: (steps: number) => window.history.go(steps),
    goBack: () => window.history.go(-1),
    createHref,
    listen(listener: Listener) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    /** Refuses every move for which the blocker answers true, until the returned release is called. */
    block(blocker: Blocker) {
      blockers.add(blocker)
      return () => void blockers.delete(blocker)
    },
  }
}

export const history = createHistory()
export type AppHistory = typeof history
