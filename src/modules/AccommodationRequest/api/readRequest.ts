/*
 * Turns received requests, in which fields may be missing or null, into the types that the
 * components use. Comments are split off and filled in one by one, as each needs its own defaults.
 */
import { requirePresent } from '@/api/requirePresent'
import { fillAll, fillMissing, type Received } from '@/helpers/fillMissing'
import { readItems } from '@/helpers/readItems'
import type { AccommodationRequestComment, AccommodationRequestDetails } from '../types/accommodationRequest'

/**
 * The id is the one field that the server must send.
 */
export interface ReceivedRequest extends Omit<Received<AccommodationRequestDetails>, 'id' | 'comments'> {
  id: string
  comments?: (Received<AccommodationRequestComment> | null)[] | null
}

const EMPTY_COMMENT = { description: '', createdBy: '', isCreatedByUser: false, createdOn: '' }

/**
 * Null comments become undefined, so that defaults such as `comments = []` apply; an empty list
 * stays a list.
 */
export const readRequest = ({ comments, ...received }: ReceivedRequest): AccommodationRequestDetails => ({
  ...fillMissing<AccommodationRequestDetails>(received, { id: '', referenceNumber: '' }),
  comments: comments ? fillAll(comments, EMPTY_COMMENT) : undefined,
})

export const readRequests = (answer: (ReceivedRequest | null)[] | null) =>
  readItems(requirePresent(answer)).map(readRequest)
