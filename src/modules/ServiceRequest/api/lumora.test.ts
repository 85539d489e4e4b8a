/*
 * Walks through the service request endpoints as the Lumora brand, against the test gateway. The
 * steps build on each other: a completed request is found in the list, opened, given feedback and
 * then looked up again.
 */
import '@/api/testing/device'
import { callsOf, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { expect, test, vi } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { PEOPLE } from '../../../../gateway/data/accounts.ts'
import { RIVERSIDE } from '../../../../gateway/data/sites.ts'
import { serviceRequestApi } from './serviceRequestApi'
import { serviceRequestGatewayApi } from './serviceRequestGatewayApi'

// Has to be hoisted: the brand's paths are picked while serviceRequestApi is being imported, so a
// later stub would come too late.
vi.hoisted(() => vi.stubEnv('APP_NAME', 'Lumora'))

const { getServiceRequests, getServiceRequest } = serviceRequestApi.endpoints
const { getServiceRequestsSites, getServiceRequestsTypes, getAssetInformation, feedback } =
  serviceRequestGatewayApi.endpoints

test('the brand with its own request form has its endpoints on the main API', async () => {
  resetGateway()
  const emailId = PEOPLE.employee.email
  await signIn()
  const { dispatch } = createAppStore()

  const list = await dispatch(getServiceRequests.initiate({})).unwrap()
  // The request must still lack feedback, or the check at the end would prove nothing.
  const closed = list.find(request => request.currentStatus === 'Completed' && !request.isFeedbackSubmitted)!
  const { site } = await dispatch(getServiceRequest.initiate({ id: closed.id, emailId })).unwrap()
  expect(site).toEqual({ id: RIVERSIDE.id, name: RIVERSIDE.name })

  expect(await dispatch(getServiceRequestsSites.initiate()).unwrap()).toContainEqual(site)
  expect(await dispatch(getServiceRequestsTypes.initiate({ siteId: RIVERSIDE.id })).unwrap()).not.toEqual([])
  expect(await dispatch(getAssetInformation.initiate('LYO-RIV-204')).unwrap()).toMatchObject({
    siteId: RIVERSIDE.id,
    roomName: 'Room 204',
  })
  // Not unwrapped, so that the refusal comes back as a result to compare instead of being thrown.
  expect(await dispatch(getAssetInformation.initiate('foreign'))).toMatchObject({ error: { status: 403 } })

  await dispatch(
    feedback.initiate({
      siteId: RIVERSIDE.id,
      serviceRequestId: closed.id,
      title: 'Feedback',
      generalSentiment: { id: '224960000', name: 'Excellent' },
      comment: 'Quick',
      feedbackType: { id: '224960000', name: 'Compliment type' },
    }),
  ).unwrap()
  const [sent] = await callsOf('POST /v2/feedback')
  // The rating is optional and was not given, so its key must be absent from the body.
  expect(JSON.parse(sent!.body)).not.toHaveProperty('efficiencyRating')
  const isRated = async () => {
    const fresh = await dispatch(getServiceRequests.initiate({})).unwrap()
    return fresh.find(({ id }) => id === closed.id)?.isFeedbackSubmitted
  }
  // Feedback invalidates the service_requests tag, and the list is then fetched again in the
  // background. The first reads may still give the cached answer, so the test polls until the new
  // one is there.
  await expect.poll(isRated).toBe(true)
})
