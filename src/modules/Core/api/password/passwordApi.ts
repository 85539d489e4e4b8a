/*
 * Sends the two requests of a forgotten password: one asks for the email, the other sets the new
 * password. Both carry `APP_NAME` as `code`, and both ask for failures to be reported only, so the
 * calling form has to show the outcome itself.
 */
import { APP_NAME } from '@/config/settings'
import { mockResponse } from '../../mocks/mockResponse'
import { coreConfig } from '../coreConfig'

interface PasswordReset {
  id: string
  securityCode: string
  password: string
}

export const passwordApi = coreConfig().api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    sendForgottenEmail: build.mutation<unknown, { email: string }>({
      query: ({ email }) => ({
        url: '/v1/account/password/send-reset-email',
        method: 'POST',
        data: { email, code: APP_NAME },
        mockData: mockResponse.setUserRegionCode,
        opts: { useErrorBoundary: 'reportOnly' },
      }),
    }),

    resetEmail: build.mutation<unknown, PasswordReset>({
      // The id and security code accompany the new password in the body; no current password is
      // sent.
      query: ({ id, securityCode, password }) => ({
        url: '/v1/account/password/reset',
        method: 'PUT',
        data: { id, securityCode, password, code: APP_NAME },
        mockData: mockResponse.setUserRegionCode,
        opts: { useErrorBoundary: 'reportOnly' },
      }),
    }),
  }),
})

export const { useSendForgottenEmailMutation, useResetEmailMutation } = passwordApi
