import { existing } from '@/api/existing'
import { fillMissing, type Received } from '@/helpers/fillMissing'
import { readItems } from '@/helpers/readItems'
import type {
  ServiceRequestDetails,
  ServiceRequestItem,
  ServiceRequestMessage,
} from '../types/serviceRequest'

export type ReceivedRequest = Received<ServiceRequestDetails> & { id: string }

const noMessage: ServiceRequestMessage = { createdBy: '', isCreatedByUser: false, createdOn: '' }

const readRequest = (received: ReceivedRequest): ServiceRequestItem =>
  fillMissing<ServiceRequestItem>(received, {
    id: '',
    referenceNumber: '',
    title: '',
    displayTitle: received.title ?? '',
    createdOn: '',
    modifiedOn: '',
  })

export const readRequests = (received: ReceivedRequest[] | null | undefined) =>
  readItems(received).map(readRequest)

export function readRequestDetails(received: ReceivedRequest | null | undefined): ServiceRequestDetails {
  const request = existing(received)
  const messages = (request.messages ?? []).map(message => fillMissing(message, noMessage))
  return { ...readRequest(request), messages }
}
