import type {
  CreateServiceRequestArguments,
  LocalServiceRequest,
  ServiceRequestItem,
} from '../types/serviceRequest'
import { CurrentStatus } from './status'

const LOCAL_PREFIX = 'LOCAL-'

export const createLocalId = () => LOCAL_PREFIX + crypto.randomUUID()

export const isLocalId = (id: string) => id.includes(LOCAL_PREFIX)

export const isLocalServiceRequest = (request: ServiceRequestItem): request is LocalServiceRequest =>
  isLocalId(request.id)

/** The current time without milliseconds, like the server's times. */
export function getCurrentSecond() {
  const now = new Date()
  now.setMilliseconds(0)
  return now.toISOString()
}

const toReferences = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')

/** The copy of a new request that the lists show until the server has it. */
export function createLocalServiceRequest(request: CreateServiceRequestArguments): LocalServiceRequest {
  const createdOn = getCurrentSecond()
  return {
    ...request,
    id: createLocalId(),
    currentStatus: CurrentStatus.Local,
    status: CurrentStatus.InProgress,
    createdOn,
    modifiedOn: createdOn,
    // The server's texts have character references. Descriptions are HTML as well, and so encoded twice.
    displayTitle: toReferences(request.title),
    description: toReferences(toReferences(request.description)),
    correlationId: '',
  }
}
