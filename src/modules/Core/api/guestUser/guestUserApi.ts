/*
 * Creates a guest account and signs the guest in with it, and later turns a guest into a
 * registered user. Registration shares its sign-in steps with the logins through
 * `signInWithAnswer`, so its answer must contain tokens. The conversion is a plain request that
 * leaves the tokens alone.
 */
import { api } from '@/api/tables'
import type { TokenResponse } from '@/api/types'
import { REPEATABLE_WRITE_TIMEOUT } from '@/config/constants'
import type { AppDispatch } from '@/store/types'
import { signInWithAnswer } from '../../actions/signIn'
import { GUEST_USERNAME } from '../../helpers/login.helper'
import { mockResponse } from '../../mocks/mockResponse'

interface GuestRegistration {
  contractId?: string
  siteId?: string
  currentGeoCode?: string
}

export interface GuestConversion {
  email: string
  firstName: string
  lastName: string
  password: string
  contractId?: string
  siteId?: string
}

export const guestUserApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    registerGuestUser: build.mutation<TokenResponse, GuestRegistration>({
      // `currentGeoCode` is split off because it is used only for the local sign-in; the server
      // gets the contract and the site.
      async queryFn({ currentGeoCode, ...data }, { dispatch, signal }, _options, baseQuery) {
        // Not awaited here: `signInWithAnswer` receives the open request together with the abort
        // signal of this mutation.
        const answer = baseQuery({
          url: '/v3/registrations/guestusers',
          method: 'POST',
          data,
          opts: {
            withoutAccessToken: true,
            useErrorBoundary: 'reportOnly',
            timeLimit: REPEATABLE_WRITE_TIMEOUT,
          },
          mockData: mockResponse.registerGuestUser,
        })
        // Guests share one fixed username, so `isGuest` is passed along to mark them.
        const guest = { currentGeoCode, username: GUEST_USERNAME, isGuest: true }
        const result = await (dispatch as AppDispatch)(signInWithAnswer({ answer, signal }, guest))
        // The result already has the `data` or `error` form that RTK Query expects, so it is
        // returned unchanged. Only the status is logged, not the error's body.
        if ('error' in result) console.error('Error registering user', result.error.status)
        return result
      },
    }),

    /** The `data` of an error is the server's explanation. */
    convertGuestToRegisteredUsers: build.mutation<unknown, GuestConversion>({
      query: data => ({
        url: '/v2/user/guesttoregisteruser',
        method: 'POST',
        data,
        mockData: mockResponse.convertGuest,
        opts: { useErrorBoundary: 'reportOnly' },
      }),
      // Takes the text out of the server's body: status 400 with `{ Message: 'Known e-mail' }`
      // becomes `{ status: 400, data: 'Known e-mail' }`. Without a body or a `Message`, `data` is
      // undefined, so callers need a text of their own.
      transformErrorResponse: ({ status, data }) => ({
        status,
        data: (data as { Message?: string } | undefined)?.Message,
      }),
      invalidatesTags: ['guest'],
    }),
  }),
})

export const { useRegisterGuestUserMutation, useConvertGuestToRegisteredUsersMutation } = guestUserApi
