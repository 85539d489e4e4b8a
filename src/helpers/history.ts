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

function readEntry(): Entry {
  const entry = window.history.state as Partial<Entry> | null
  return { key: entry?.key ?? 'default', index: entry?.index ?? 0, state: entry?.state ?? null }
}

function resolve(to: To, state: unknown): AppLocation {
  const target = typeof to === 'string' ? to : `${to.pathname ?? ''}${to.search ?? ''}${to.hash ?? ''}`
  const { pathname, search, hash } = new URL(target, window.location.href)
  const ownState = typeof to === 'string' ? undefined : to.state
  return { pathname, search, hash, state: state ?? ownState ?? null, key: newKey() }
}

/** One browser history for the router and for code outside the screens; a move takes effect at once. */
function createHistory() {
  const listeners = new Set<Listener>()
  const blockers = new Set<Blocker>()
  let entry = readEntry()
  let location = readLocation()
  let action: HistoryAction = 'POP'
  let isUndoingPop = false

  function readLocation(): AppLocation {
    const { pathname, search, hash } = window.location
    return { pathname, search, hash, state: entry.state, key: entry.key }
  }

  const isBlocked = (next: AppLocation, by: HistoryAction) => [...blockers].some(blocks => blocks(next, by))

  function settle(next: AppLocation, by: HistoryAction) {
    location = next
    action = by
    for (const listener of listeners) listener(next, by)
  }

  function write(to: To, state: unknown, by: 'PUSH' | 'REPLACE') {
    const next = resolve(to, state)
    if (isBlocked(next, by)) return
    entry = { key: next.key, index: entry.index + (by === 'PUSH' ? 1 : 0), state: next.state }
    const address = next.pathname + next.search + next.hash
    if (by === 'PUSH') window.history.pushState(entry, '', address)
    else window.history.replaceState(entry, '', address)
    settle(next, by)
  }

  window.addEventListener('popstate', () => {
    if (isUndoingPop) {
      isUndoingPop = false
      return
    }
    const previous = entry
    entry = readEntry()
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
    push: (to: To, state?: unknown) => write(to, state, 'PUSH'),
    replace: (to: To, state?: unknown) => write(to, state, 'REPLACE'),
    go: (steps: number) => window.history.go(steps),
    goBack: () => window.history.go(-1),
    createHref: (to: To) =>
      typeof to === 'string' ? to : `${to.pathname ?? ''}${to.search ?? ''}${to.hash ?? ''}`,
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
