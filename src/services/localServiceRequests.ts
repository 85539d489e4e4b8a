import { keepValue, readKeptValue } from '@/helpers/keptValue'

const STORE = 'local_service_requests'

/** The members that are needed here; the module adds others. */
interface LocalRecord {
  id: string
  /** Photos and files, whose contents can be large. */
  images?: unknown[]
}

/** About 40% of what browsers can store: the session needs space beside the photos. */
const MAX_CHARACTERS = 2_000_000

/** Requests that are not in `localStorage`: those without a response yet, and those whose photos don't fit. */
let unstored: LocalRecord[] = []

function readStored() {
  const stored = readKeptValue(STORE)
  return Array.isArray(stored) ? (stored as LocalRecord[]) : []
}

const write = (requests: LocalRecord[]) => keepValue(STORE, requests)

const without = (requests: LocalRecord[], id: string) => requests.filter(request => request.id !== id)

/** The requests that were sent from this device and are not in the server's list yet, the oldest first. */
export function getLocalServiceRequest<Request extends LocalRecord>() {
  // If a request is in both lists, the later one has its photos.
  const byId = new Map([...readStored(), ...unstored].map(request => [request.id, request]))
  return [...byId.values()] as Request[]
}

/** Keeps the request in memory until the server has accepted it. */
export function holdLocalServiceRequest(request: LocalRecord) {
  unstored = [...unstored, request]
}

/** If the photos don't fit, the request is stored without them, and keeps them in memory until the page is closed. */
export function saveLocalServiceRequest(request: LocalRecord) {
  const stored = readStored()
  const all = [...stored, request]
  unstored = without(unstored, request.id)
  if (JSON.stringify(all).length <= MAX_CHARACTERS && write(all)) return
  write([...stored, { ...request, images: [] }])
  holdLocalServiceRequest(request)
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
