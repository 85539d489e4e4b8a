/*
 * Prepares the accommodation sites, cut down to id and name, and the sample requests, coming ones
 * before past ones. The first request in that list gets a picture.
 */
import { comingRequests, pastRequests } from '@/modules/AccommodationRequest/mocks/bodies'
import type { AccommodationRequestDetails } from '@/modules/AccommodationRequest/types/accommodationRequest'
import { photo } from './pictures.ts'
import { HARBOUR_COURT, OBSERVATORY } from './sites.ts'

export const ACCOMMODATION_SITES = [HARBOUR_COURT, OBSERVATORY].map(({ id, name }) => ({ id, name }))

/** Adds an image to the latest comment. */
function withPicture({ comments: [newest, ...others] = [], ...request }: AccommodationRequestDetails) {
  const attachments = [{ id: photo('Room 312'), fileName: 'Room 312.png' }]
  // Without comments, `newest` is undefined and so is the resulting `comments`; otherwise the
  // order stays the same.
  return { ...request, comments: newest && [{ ...newest, attachments }, ...others] }
}

export const ACCOMMODATION_REQUESTS: AccommodationRequestDetails[] = [...comingRequests, ...pastRequests].map(
  (request, index) => (index === 0 ? withPicture(request) : request),
)
