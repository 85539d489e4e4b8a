/*
 * Defines the requests that register a user and change a password. Both post their arguments in
 * the body and have one handler for the expected status and another for the rest, which logs the
 * failure.
 */
import { createApiAction } from '@/api/legacyActions/requestActions'
import { API_BASE_URL } from '@/config/settings'
import type { AppDispatch } from '@/store/types'
import { mockResponse } from '../mocks/mockResponse'

const toBody = { toBody: true }
const nothing = () => undefined

/**
 * Sent without an access token, as somebody who registers has no session yet.
 */
export const register = createApiAction({
  argConfig: { email: toBody, firstName: toBody, lastName: toBody, password: toBody },
  preRequest: {
    urlConstructor: () => `${API_BASE_URL}/v4/registrations/users`,
    init: { method: 'POST' },
  },
  withAccessToken: false,
  lockAction: { type: 'REGISTRATION_POSTING' },
  mock: mockResponse.register,
  handlers: {
    202: (_answer: unknown, dispatch: AppDispatch) => dispatch({ type: 'REGISTRATION_POSTED' }),
    // Dispatches the same action as a success, so the state learns that the posting is over but
    // not that it failed.
    other: (dispatch: AppDispatch) => {
      console.error('Error registering user')
      dispatch({ type: 'REGISTRATION_POSTED' })
    },
  },
})

export const changePassword = createApiAction({
  argConfig: { password: toBody, old_password: toBody },
  preRequest: { urlConstructor: () => `${API_BASE_URL}/v2/user/password`, init: { method: 'POST' } },
  mock: mockResponse.changePassword,
  handlers: { 204: nothing, other: () => console.error('Error changing password') },
})
