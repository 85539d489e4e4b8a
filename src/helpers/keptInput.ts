import { keepTabRecord, readTabRecord, removeTabRecord } from '@/services/tabRecord'
import { history } from './history'
import { sleep } from './misc/wait'

interface KeptInput {
  /** Whose it is; for anybody else the pages start empty. */
  owner: string
  entries: object
  /** Its sending has begun: the user may leave the pages and still finds it there. */
  isHeld: boolean
  /** The client has led its user away, mostly to the login: it waits until they are back. */
  isInterrupted?: boolean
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
  for (const [path, { isHeld, isInterrupted }] of inputs) {
    if (!isHeld && !isInterrupted && !listeners.has(path) && !isOnPages(path)) inputs.delete(path)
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
  const input = getInput(path)
  if (input?.owner !== owner) setInput(path, { owner, entries: {}, isHeld: false })
  else if (input.isInterrupted) {
    setInput(path, { ...input, isInterrupted: false })
    void removeTabRecord()
  }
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

/** To be called before the client itself leads users away from their forms, also where that ends the page. */
export async function interruptInputs() {
  if (!hasKeptInput()) return
  for (const input of inputs.values()) input.isInterrupted = true
  await keepTabRecord([...inputs])
}

/** Goes on with what the tab held before its page ended. */
export async function resumeInputs() {
  const kept = await readTabRecord<[string, KeptInput][]>()
  for (const [path, input] of kept ?? []) inputs.set(path, input)
}

const LONGEST_KEEPING = 1000

/** Starts the page anew; its forms go on where they were. */
export async function reloadWithInputs() {
  await Promise.race([interruptInputs(), sleep(LONGEST_KEEPING)])
  window.location.reload()
}

const FORGOTTEN = 'inputForgottenAt'

/** Who signs out leaves nothing to the next user, in no tab. */
export function forgetInputs() {
  inputs.clear()
  localStorage.setItem(FORGOTTEN, String(Date.now()))
}
window.addEventListener('storage', ({ key }) => {
  if (key === FORGOTTEN) inputs.clear()
})
