import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { hasSession } from '@/modules/Core/helpers/tokensHelpers'
import { bridge } from '@/native'
import {
  forgetTabRecords,
  keepTabRecord,
  leaveTabRecord,
  readTabRecord,
  removeOldTabRecords,
} from '@/services/tabRecord'
import { history, type AppLocation } from './history'
import { isDeepEqual } from './isDeepEqual'
import { inTime } from './misc/wait'

interface KeptInput {
  /** The user and site that it belongs to; for any other the form starts empty. */
  owner: string
  entries: object
  /** The user has entered nothing since the form has begun anew. */
  isUntouched?: boolean
  /** It has been submitted: it stays, also when the user leaves the form, in case the call fails. */
  isHeld: boolean
  sending?: 'running' | 'failed'
  /** The client itself has left the form, mostly for the login: the input stays until the user is back. */
  isInterrupted?: boolean
  /** The form's pages through which its user had come when it was interrupted. They were on the last one. */
  steps?: AppLocation[]
}

/**
 * The input of every open form, by the path that its pages share. It is kept outside the components, because they
 * remount whenever the user's data is loaded again.
 */
const inputs = new Map<string, KeptInput>()
const listeners = new Map<string, Set<() => void>>()

const isBelow = (path: string, pathname: string) => `${pathname}/`.startsWith(`${path}/`)
const isOpen = (path: string) => isBelow(path, history.location.pathname)

/** Whether the user is on the form's pages. That of another form among them, such as for a message, doesn't count. */
export const isOnPages = (path: string) =>
  isOpen(path) && ![...inputs.keys()].some(other => other !== path && isBelow(path, other) && isOpen(other))

/** Input with listeners stays: its form is still on screen, and would be empty until the next page shows. */
function dropLeftInputs() {
  const left = [...inputs].filter(
    ([path, { isHeld, isInterrupted }]) => !isHeld && !isInterrupted && !listeners.has(path) && !isOpen(path),
  )
  for (const [path] of left) inputs.delete(path)
  noteChange()
}
history.listen(dropLeftInputs)

export const getInput = (path: string) => inputs.get(path)

const hasNews = ({ entries, isUntouched }: KeptInput) => !isUntouched && Object.keys(entries).length > 0

/** Whether any form has input, also one that is not on screen. */
export const hasKeptInput = () => [...inputs.values()].some(hasNews)

function setInput(path: string, input: KeptInput) {
  inputs.set(path, input)
  dropLeftInputs()
  for (const listener of listeners.get(path) ?? []) listener()
}

/** Restores the owner's input when a form opens, or starts with none. */
export function openInput(path: string, owner: string) {
  removeOldTabRecords()
  const input = getInput(path)
  if (input?.owner !== owner) setInput(path, { owner, entries: {}, isHeld: false })
  else if (input.isInterrupted) setInput(path, { ...input, isInterrupted: false })
}

/** Ignores late changes, after the user has left the form or the owner has changed. */
export function changeInput(path: string, owner: string, change: Partial<Omit<KeptInput, 'owner'>>) {
  const input = getInput(path)
  if (input?.owner === owner) setInput(path, { ...input, ...change })
}

/**
 * Holds the input while it is submitted. Returns nothing if it is on its way already, otherwise a function that tells
 * whether the user has entered something else since.
 */
export function startSending(path: string, owner: string) {
  const sent = getInput(path)
  if (sent?.sending === 'running') return undefined
  changeInput(path, owner, { isHeld: true, sending: 'running' })
  void storeInputs()
  return () => {
    const input = getInput(path)
    return input !== undefined && hasNews(input) && !isDeepEqual(input.entries, sent?.entries)
  }
}

export const endSending = (path: string, owner: string, hasFailed: boolean) =>
  changeInput(path, owner, { sending: hasFailed ? 'failed' : undefined })

/** Input that is on its way stays held. */
export function releaseInput(path: string, owner: string) {
  if (getInput(path)?.sending !== 'running') changeInput(path, owner, { isHeld: false })
}

/** Replaces the input, mostly because it has arrived. */
export function restartInput(path: string, owner: string, entries: object) {
  changeInput(path, owner, { entries, isUntouched: true, isHeld: false, isInterrupted: false })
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

/** Safari refuses to add many pages to its history at once. */
const MAX_STEPS = 20

function withSteps(path: string, input: KeptInput): KeptInput {
  if (input.isInterrupted) return input
  const { trail } = history
  const start = trail.findLastIndex(({ pathname }) => !isBelow(path, pathname)) + 1
  return { ...input, steps: trail.slice(start).slice(-MAX_STEPS) }
}

interface StoredInputs {
  /** The page that the user was on. */
  page: Pick<AppLocation, 'pathname' | 'search'>
  isSignedIn: boolean
  inputs: [string, KeptInput][]
}

/** Photos are stored apart from the rest, as they are large and seldom change. */
function splitInputs() {
  const { pathname, search } = history.location
  const texts: StoredInputs = { page: { pathname, search }, isSignedIn: hasSession(), inputs: [] }
  const photos: Record<string, unknown> = {}
  for (const [path, input] of inputs) {
    if (!hasNews(input)) continue
    const { attachments, ...entries } = input.entries as { attachments?: unknown }
    texts.inputs.push([path, { ...withSteps(path, input), entries }])
    if (attachments) photos[path] = attachments
  }
  return texts.inputs.length > 0 ? { texts, ...photos } : {}
}

const TYPING_PAUSE = 300
let waiting: ReturnType<typeof setTimeout> | undefined

function noteChange() {
  clearTimeout(waiting)
  waiting = setTimeout(storeInputs, TYPING_PAUSE)
  // A call may end while nobody looks at the page, which may be gone before the timer runs.
  if (document.hidden) void storeInputs()
}

async function storeInputs() {
  clearTimeout(waiting)
  waiting = undefined
  await keepTabRecord(splitInputs())
}

/**
 * Phones end pages that nobody looks at, and also the one below their camera. Most input is stored by then, as Safari
 * stores nothing more for a page that is reloaded.
 */
function prepareForEnd() {
  if (waiting !== undefined) void storeInputs()
  leaveTabRecord()
}
document.addEventListener('visibilitychange', () => {
  if (document.hidden) prepareForEnd()
})
window.addEventListener('pagehide', prepareForEnd)
document.addEventListener('click', ({ target }) => {
  if (target instanceof HTMLInputElement && target.type === 'file') prepareForEnd()
})

/** Call this before the client itself navigates away from a form, or reloads: the input is restored afterwards. */
export async function interruptInputs() {
  if (!hasKeptInput()) return
  for (const [path, input] of inputs) inputs.set(path, { ...withSteps(path, input), isInterrupted: true })
  await storeInputs()
  leaveTabRecord()
}

/**
 * Restores the input that was stored before the page ended. What had been sent waits for the user's return, as its call
 * has ended with the page. The rest is only for who is still on the form: a phone app always starts at the home page,
 * and leads back to it if they were signed in.
 */
export async function resumeInputs() {
  const { texts, ...photos } = await readTabRecord()
  if (!texts) return
  const { page, isSignedIn, inputs: stored } = texts as StoredInputs
  const { pathname, search } = page
  for (const [path, { owner, entries: text, isHeld, isInterrupted, steps }] of stored) {
    const entries = photos[path] ? { ...text, attachments: photos[path] } : text
    const isReopened = bridge.isNative() && isBelow(path, pathname)
    if (isReopened && isSignedIn) localStorage.setItem(LOCAL_STORAGE_KEYS.RETURN_URL, pathname + search)
    if (isReopened || isHeld || isInterrupted || isOpen(path))
      inputs.set(path, { owner, entries, isHeld: false, isInterrupted: true, steps })
  }
  // The device still has what the user has left.
  noteChange()
}

/** The pages to open for who returns to an address: first the earlier steps of a form that was interrupted there. */
export function getWayTo(address: string) {
  for (const { steps = [] } of inputs.values()) {
    const page = steps.at(-1)
    if (page && page.pathname + page.search === address) return steps
  }
  return [address]
}

const STORAGE_TIMEOUT = 1000

/** Reloads the page without losing the input of its forms. */
export async function reloadWithInputs() {
  await inTime(interruptInputs(), STORAGE_TIMEOUT)
  window.location.reload()
}

const LOGOUT_SIGNAL = 'inputForgottenAt'

function clearInputs() {
  inputs.clear()
  noteChange()
}

/** Clears the input at a logout, in all tabs. */
export function forgetInputs() {
  clearInputs()
  void forgetTabRecords()
  localStorage.setItem(LOGOUT_SIGNAL, String(Date.now()))
}
window.addEventListener('storage', ({ key }) => {
  if (key === LOGOUT_SIGNAL) clearInputs()
})

/** A page to which the user goes back has not heard of a logout since they left it, and the next page used its record. */
let logoutBeforeLeaving: string | null
window.addEventListener('pagehide', () => (logoutBeforeLeaving = localStorage.getItem(LOGOUT_SIGNAL)))
window.addEventListener('pageshow', ({ persisted }) => {
  if (!persisted) return
  if (localStorage.getItem(LOGOUT_SIGNAL) !== logoutBeforeLeaving) inputs.clear()
  noteChange()
})
