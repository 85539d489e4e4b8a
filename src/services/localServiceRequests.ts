const STORE = 'local_service_requests'

/** A service request that this device sent and the server has not listed yet. */
export interface LocalServiceRequest {
  id: string
  title: string
  displayTitle: string
  description?: string
  currentStatus: string
  status: string
  createdOn: string
  modifiedOn: string
  correlationId: string
  images?: unknown[]
  [argument: string]: unknown
}

/** The stored requests, the oldest first; a text that can't be read counts as none. */
export function getLocalServiceRequest(): LocalServiceRequest[] {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(STORE) ?? '[]')
    return Array.isArray(stored) ? (stored as LocalServiceRequest[]) : []
  } catch {
    return []
  }
}

/** Photos can fill the storage; the request then simply isn't remembered here. */
function write(requests: LocalServiceRequest[]) {
  try {
    localStorage.setItem(STORE, JSON.stringify(requests))
  } catch (error) {
    console.error('Error storing the local service requests', error)
  }
}

export const saveLocalServiceRequest = (request: LocalServiceRequest) =>
  write([...getLocalServiceRequest(), request])

export const removeLocalServiceRequest = (id: string) =>
  write(getLocalServiceRequest().filter(request => request.id !== id))

export const clearLocalServiceRequest = () => localStorage.removeItem(STORE)
