import { keepValue, readKeptValue } from '@/helpers/keptValue'
import { logError } from '@/telemetry/logError'
import type { PersistWorkerMessage } from './persistedEntries'

const UNFINISHED = 'unfinishedPersistence'
/** Longer values contain images, which can be fetched again. */
const MAX_CHARACTERS = 1_000_000

let worker: Worker | undefined
/** Messages that the worker has not answered yet, the oldest first. */
let unfinished: { message: PersistWorkerMessage; finish: () => void }[] = []
let lastWrite = Promise.resolve()

function startWorker() {
  const started = new Worker('/workers/persistDataLocallyWorker.js')
  started.addEventListener('message', () => unfinished.shift()?.finish())
  return started
}

function post(message: PersistWorkerMessage) {
  try {
    worker ??= startWorker()
    // oxlint-disable-next-line unicorn/require-post-message-target-origin -- a worker has no other origin
    worker.postMessage(message)
    lastWrite = new Promise(finish => unfinished.push({ message, finish }))
  } catch (error) {
    logError("The data can't be kept on the device", error)
  }
}

const readUnfinished = () => (readKeptValue(UNFINISHED) ?? []) as PersistWorkerMessage[]

function postUnfinished() {
  const messages = readUnfinished()
  if (messages.length) localStorage.removeItem(UNFINISHED)
  messages.forEach(post)
}

/** Posts a message to the worker; one that can't be cloned is logged and dropped. */
export function persistDataWorkerAct(message: PersistWorkerMessage) {
  if (typeof Worker === 'undefined') return
  postUnfinished()
  post(message)
}

/** Resolves when everything posted to the worker has been written, also by earlier pages. */
export function finishPersisting() {
  postUnfinished()
  return lastWrite
}

const subjectOf = (message: PersistWorkerMessage) => ('type' in message ? message.type : message.info.key)

/** Safari freezes the page that is left and its worker, whose unfinished write would lock the next page out. */
function storeUnfinished() {
  if (!unfinished.length) return
  worker?.terminate()
  worker = undefined
  const messages = [...readUnfinished(), ...unfinished.map(({ message }) => message)]
  const newest = messages.filter(
    (message, index) => !messages.slice(index + 1).some(later => subjectOf(later) === subjectOf(message)),
  )
  const isShort = JSON.stringify(newest).length < MAX_CHARACTERS
  keepValue(UNFINISHED, isShort ? newest : newest.filter(message => 'type' in message))
  unfinished = []
}

if (typeof Worker !== 'undefined') {
  window.addEventListener('pagehide', storeUnfinished)
  window.addEventListener('pageshow', postUnfinished)
}
