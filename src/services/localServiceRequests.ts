import { logError } from '@/telemetry/logError'

const STORE = 'local_service_requests'

/** What a request needs for its place here; its module knows the rest. */
interface LocalRecord {
  id: string
}

/** What the storage doesn't hold: requests without an answer yet, and those whose photos it has no room for. */
let unstored: LocalRecord[] = []

/** A text that can't be read counts as none. */
function readStored(): LocalRecord[] {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(STORE) ?? '[]')
    return Array.isArray(stored) ? (stored as LocalRecord[]) : []
  } catch {
    return []
  }
}

function write(requests: LocalRecord[]) {
  try {
    localStorage.setItem(STORE, JSON.stringify(requests))
    return true
  } catch (error) {
    logError('Error storing the local service requests', error)
    return false
  }
}

const without = (requests: LocalRecord[], id: string) => requests.filter(request => request.id !== id)

/** The requests that this device sent and the server has not listed yet, the oldest first. */
export const getLocalServiceRequest = <Request extends LocalRecord>() =>
  [...readStored(), ...unstored] as Request[]

/** Keeps the request only as long as the page lives, since nobody knows yet whether the server takes it. */
export function holdLocalServiceRequest(request: LocalRecord) {
  unstored = [...unstored, request]
}

export function saveLocalServiceRequest(request: LocalRecord) {
  unstored = without(unstored, request.id)
  if (!write([...readStored(), request])) holdLocalServiceRequest(request)
}

export function removeLocalServiceRequest(id: string) {
  unstored = without(unstored, id)
  const stored = readStored()
  if (stored.some(request => request.id === id)) write(without(stored, id))
}

export function clearLocalServiceRequest() {
  unstored = []
  localStorage.removeItem(STORE)
}
