import type { Area, GatewayContext } from '../gateway.ts'
import { readBody } from '../shared/readBody.ts'

async function addFeedbackItem(c: GatewayContext) {
  await readBody<{ feedbackDate: string }>(c, 'feedbackDate')
  return c.body(null, 202)
}

/** What users think of their site. */
export const addFeedback: Area = ({ api, tolv }) => {
  api.post('/v2/feedback', addFeedbackItem)
  tolv.post('/v1/feedback', addFeedbackItem)
}
