/*
 * Checks that a failed update takes back the phone number it had already written to the cache, by
 * reading the cached account before and after a faulty call.
 */
import '@/api/testing/device'
import { addFault, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { expect, test } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { PEOPLE } from '../../../../../gateway/data/accounts.ts'
import { userContextApi } from './userContextApi'

const { getAccountUserContext, updateUserContext } = userContextApi.endpoints

test('a phone number that was not saved gives way to the old one, even if nobody can be asked for it', async () => {
  resetGateway()
  await signIn()
  const { dispatch, getState } = createAppStore()
  await dispatch(getAccountUserContext.initiate({}))
  // The fault isn't limited to the update, so the refetch it triggers can't bring the old number
  // either; only the undone patch can.
  await addFault({ call: '* /v1/user/context', status: 500 })
  await dispatch(updateUserContext.initiate({ mobile: '+33 7 98 76 54 32' }))
  expect(getAccountUserContext.select({})(getState()).data?.mobile).toBe(PEOPLE.employee.mobile)
})
