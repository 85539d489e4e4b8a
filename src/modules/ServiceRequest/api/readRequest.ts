/*
 * Turns received service requests, whose fields may be missing, into complete ones. The details
 * get the same defaults as an item of the list and have their messages filled in besides.
 */
import { requirePresent } from '@/api/requirePresent'
import { fillAll, fillMissing, type ReceivedItem } from '@/helpers/fillMissing'
import { readItems } from '@/helpers/readItems'
import type {
  ServiceRequestDetails,
  ServiceRequestItem,
  ServiceRequestMessage,
} from '../types/serviceRequest'

export type ReceivedRequest = ReceivedItem<ServiceRequestDetails>

const noMessage: ServiceRequestMessage = { createdBy: '', isCreatedByUser: false, createdOn: '' }

/**
 * A request without a displayTitle falls back to its title, and to an empty string if that is
 * missing too.
 */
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
  const request = requirePresent(received)
  // The messages come after the spread, so that the filled ones replace those received.
  return { ...readRequest(request), messages: fillAll(request.messages, noMessage) }
}
