import { keepTabRecord, readTabRecord, removeTabRecord } from '@/services/tabRecord'
import { history } from './history'
import { inTime } from './misc/wait'

interface KeptInput {
  /** The user and site that it belongs to; for any other the form starts empty. */
  owner: string
  entries: object
  /** It has been submitted: it stays, also when the user leaves the form, in case the call fails. */
  isHeld: boolean
  sending?: 'running' | 'failed'
  /** The client itself has left the form, mostly for the login: the input stays until the user is back. */
  isInterrupted?: boolean
}

/**
 * The input of every open form, by the path that its pages share. It is kept outside the components, because they
 * remount whenever the user's data is loaded again.
 */
const inputs = new Map<string, KeptInput>()
const listeners = new Map<string, Set<() => void>>()

export const isOnPages = (path: string) => `${history.location.pathname}/`.startsWith(`${path}/`)

/** Input with listeners stays: its form is still on screen, and would be empty until the next page shows. */
function dropLeftInputs() {
  const left = [...inputs].filter(
    ([path, { isHeld, isInterrupted }]) =>
      !isHeld && !isInterrupted && !listeners.has(path) && !isOnPages(path),
  )
  for (const [path] of left) inputs.delete(path)
  if (left.length > 0) void storeInputs()
}
history.listen(dropLeftInputs)

export const getInput = (path: string) => inputs.get(path)

/** Whether any form has input, also one that is not on screen. */
export const hasKeptInput = () => [...inputs.values()].some(({ entries }) => Object.keys(entries).length > 0)

function setInput(path: string, input: KeptInput) {
  inputs.set(path, input)
  dropLeftInputs()
  for (const listener of listeners.get(path) ?? []) listener()
}

/** Restores the owner's input when a form opens, or starts with none. */
export function openInput(path: string, owner: string) {
  const input = getInput(path)
  if (input?.owner !== owner) setInput(path, { owner, entries: {}, isHeld: false })
  else if (input.isInterrupted) setInput(path, { ...input, isInterrupted: false })
}

/** Ignores late changes, after the user has left the form or the owner has changed. */
export function changeInput(path: string, owner: string, change: Partial<Omit<KeptInput, 'owner'>>) {
  const input = getInput(path)
  if (input?.owner === owner) setInput(path, { ...input, ...change })
}

/** Holds the input while it is submitted. Returns false if it is on its way already. */
export function startSending(path: string, owner: string) {
  if (getInput(path)?.sending === 'running') return false
  changeInput(path, owner, { isHeld: true, sending: 'running' })
  void storeInputs()
  return true
}

export const endSending = (path: string, owner: string, hasFailed: boolean) =>
  changeInput(path, owner, { sending: hasFailed ? 'failed' : undefined })

/** Input that is on its way stays held. */
export function releaseInput(path: string, owner: string) {
  if (getInput(path)?.sending !== 'running') changeInput(path, owner, { isHeld: false })
}

/** Replaces the input, mostly because it has arrived. */
export function restartInput(path: string, owner: string, entries: object) {
  changeInput(path, owner, { entries, isHeld: false })
  void storeInputs()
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

/**
 * Stores the input that has to outlive a reload. A failed call leaves it stored, as leaving the page makes its calls
 * fail.
 */
async function storeInputs() {
  const stored = [...inputs].filter(([, { isHeld, isInterrupted }]) => isHeld || isInterrupted)
  await (stored.length > 0 ? keepTabRecord(stored) : removeTabRecord())
}

/** Call this before the client itself navigates away from a form, or reloads: the input is restored afterwards. */
export async function interruptInputs() {
  if (!hasKeptInput()) return
  for (const input of inputs.values()) input.isInterrupted = true
  await storeInputs()
}

/** Restores the input that was stored before the page was reloaded. */
export async function resumeInputs() {
  const kept = await readTabRecord<[string, KeptInput][]>()
  // The call that carried held input has ended with the page: now it waits for the user's return.
  for (const [path, { owner, entries }] of kept ?? [])
    inputs.set(path, { owner, entries, isHeld: false, isInterrupted: true })
}

const STORAGE_TIMEOUT = 1000

/** Reloads the page without losing the input of its forms. */
export async function reloadWithInputs() {
  await inTime(interruptInputs(), STORAGE_TIMEOUT)
  window.location.reload()
}

const LOGOUT_SIGNAL = 'inputForgottenAt'

/** Clears the input at a logout, in all tabs. */
export function forgetInputs() {
  inputs.clear()
  localStorage.setItem(LOGOUT_SIGNAL, String(Date.now()))
}
window.addEventListener('storage', ({ key }) => {
  if (key === LOGOUT_SIGNAL) inputs.clear()
})
