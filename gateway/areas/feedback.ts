/*
 * Accepts feedback and serves the lists of types to choose from, alike on both routers. The
 * feedback itself isn't kept; its only lasting effect is a mark on the service request it is
 * about.
 */
import * as lists from '@/modules/Feedback/mocks/bodies'
import type { Area, GatewayContext } from '../gateway.ts'
import { readBody } from '../shared/readBody.ts'
import { requestsOf } from '../shared/serviceRequests.ts'
import { signedIn } from '../shared/signedIn.ts'

interface Feedback {
  feedbackDate: string
  /** The request that the feedback is about, if any. */
  serviceRequestId?: string
}

async function addFeedbackItem(c: GatewayContext) {
  const { serviceRequestId } = await readBody<Feedback>(c, 'feedbackDate')
  // Feedback without a request id, or with an unknown one, finds nothing to mark and still gets
  // 202.
  const request = requestsOf(c).find(({ id }) => id === serviceRequestId)
  if (request) request.isFeedbackSubmitted = true
  return c.body(null, 202)
}

/**
 * Each key is the last part of the path that serves its list.
 */
const LISTS = {
  feedbacktypes: lists.feedbackTypes,
  servicetypes: lists.serviceTypes,
  areatypes: lists.areaTypes,
  subjecttypes: lists.subjectTypes,
}

export const addFeedback: Area = ({ api, tolv }) => {
  api.post('/v2/feedback', addFeedbackItem)
  tolv.post('/v1/feedback', addFeedbackItem)
  for (const [name, list] of Object.entries(LISTS)) {
    api.get(`/v2/feedback/${name}`, signedIn, c => c.json(list))
    tolv.get(`/v1/feedback/${name}`, signedIn, c => c.json(list))
  }
}
