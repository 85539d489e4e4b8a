import { keepValue, readKeptValue } from '@/helpers/keptValue'

const STORE = 'local_service_requests'

/** What a request needs for its place here; its module knows the rest. */
interface LocalRecord {
  id: string
  /** Photos and files, whose contents can be large. */
  images?: unknown[]
}

/** Some two fifths of what browsers store; the session needs its room beside the photos. */
const MOST_CHARACTERS = 2_000_000

/** What the storage doesn't hold: requests without an answer yet, and those whose photos it has no room for. */
let unstored: LocalRecord[] = []

function readStored() {
  const stored = readKeptValue(STORE)
  return Array.isArray(stored) ? (stored as LocalRecord[]) : []
}

const write = (requests: LocalRecord[]) => keepValue(STORE, requests)

const without = (requests: LocalRecord[], id: string) => requests.filter(request => request.id !== id)

/** The requests that this device sent and the server has not listed yet, the oldest first. */
export function getLocalServiceRequest<Request extends LocalRecord>() {
  // Of a request in both places the later copy counts, which has its photos.
  const byId = new Map([...readStored(), ...unstored].map(request => [request.id, request]))
  return [...byId.values()] as Request[]
}

/** Keeps the request only as long as the page lives, since nobody knows yet whether the server takes it. */
export function holdLocalServiceRequest(request: LocalRecord) {
  unstored = [...unstored, request]
}

/** Where the photos find no room, the request is stored without them, and shows them only as long as the page lives. */
export function saveLocalServiceRequest(request: LocalRecord) {
  const stored = readStored()
  const all = [...stored, request]
  unstored = without(unstored, request.id)
  if (JSON.stringify(all).length <= MOST_CHARACTERS && write(all)) return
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
