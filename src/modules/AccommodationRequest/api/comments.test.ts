/*
 * Checks the optimistic update of `comment` against the test gateway with a real store. Two
 * comments overlap: the first is refused after a delay, the second succeeds before that. The
 * cached details must then hold the second one and the earlier conversation, but not the first.
 */
import '@/api/testing/device'
import { addFault, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { expect, test } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { accommodationRequestApi } from './accommodationRequestApi'

const { getAccommodationRequestList, getAccommodationRequestDetails, comment } =
  accommodationRequestApi.endpoints

test('a refused comment leaves the conversation, and one sent meanwhile stays', async () => {
  resetGateway()
  const store = createAppStore()
  await signIn()
  const [request] = await store.dispatch(getAccommodationRequestList.initiate({ upcoming: true })).unwrap()
  const { id } = request!
  // The details must be in the cache before a comment is sent, as the optimistic update changes
  // that entry.
  const { comments = [] } = await store.dispatch(getAccommodationRequestDetails.initiate({ id })).unwrap()
  const texts = () =>
    getAccommodationRequestDetails
      .select({ id })(store.getState())
      .data?.comments?.map(({ description }) => description)
  const before = comments.map(({ description }) => description)
  const send = (text: string) =>
    store.dispatch(
      comment.initiate({
        id,
        serviceRequestId: id,
        comment: text,
        attachments: [],
        userName: 'Emma Laurent',
      }),
    )

  // `times: 1` limits the fault to the first comment, and the delay leaves time to send the second
  // while the first is pending.
  await addFault({ call: 'PUT /v1/accommodationrequests/*/comment', status: 400, delay: 100, times: 1 })
  // Not awaited, so that the message can be seen before the refusal arrives.
  const refused = send('Refused')
  await expect.poll(texts).toEqual(['Refused', ...before])
  await send('A late arrival')
  expect(await refused).toHaveProperty('error')
  // Restoring the list from before the first comment would fail here, as it would lose the second
  // one too.
  expect(texts()).toEqual(['A late arrival', ...before])
})
