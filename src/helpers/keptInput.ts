import { history } from './history'

interface KeptInput {
  /** Whose it is; for anybody else the pages start empty. */
  owner: string
  entries: object
  /** Its sending has begun: the user may leave the pages and still finds it there. */
  isHeld: boolean
}

/**
 * What users enter, by what the paths of its pages begin with. It lives outside the screens, which are built anew
 * whenever the user's data is loaded again.
 */
const inputs = new Map<string, KeptInput>()
const listeners = new Map<string, Set<() => void>>()

export const isOnPages = (path: string) => `${history.location.pathname}/`.startsWith(`${path}/`)

/** What is still drawn stays, or its pages would show an empty form until the next page is there. */
function dropLeftInputs() {
  for (const [path, { isHeld }] of inputs) {
    if (!isHeld && !listeners.has(path) && !isOnPages(path)) inputs.delete(path)
  }
}
history.listen(dropLeftInputs)

export const getInput = (path: string) => inputs.get(path)

/** Whether a form holds what its user entered, also while none of its pages is on screen. */
export const hasKeptInput = () => [...inputs.values()].some(({ entries }) => Object.keys(entries).length > 0)

function setInput(path: string, input: KeptInput) {
  inputs.set(path, input)
  dropLeftInputs()
  for (const listener of listeners.get(path) ?? []) listener()
}

/** Goes on with the owner's input, or starts anew. */
export function openInput(path: string, owner: string) {
  if (getInput(path)?.owner !== owner) setInput(path, { owner, entries: {}, isHeld: false })
}

/** A change that comes late, when the pages have been left or belong to another owner, is dropped. */
export function changeInput(path: string, owner: string, change: Partial<Omit<KeptInput, 'owner'>>) {
  const input = getInput(path)
  if (input?.owner === owner) setInput(path, { ...input, ...change })
}

export function watchInput(path: string, listener: () => void) {
  const others = listeners.get(path) ?? new Set()
  listeners.set(path, others.add(listener))
  return () => {
    others.delete(listener)
    if (others.size === 0) listeners.delete(path)
    dropLeftInputs()
  }
}
