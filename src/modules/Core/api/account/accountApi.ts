/*
 * Adds the account requests to the shared `api` table: how a user signs in, whether an e-mail is
 * known, support mail, region and deletion. Failures are only reported, so the calling component
 * has to handle the `error` of its hook. The queries provide tags, and deleting the account
 * invalidates 'account', which makes a mounted identity query ask again.
 */
import { isLoggedIn } from '@/api/isLoggedIn'
import { api } from '@/api/tables'
import { REPEATABLE_WRITE_TIMEOUT } from '@/config/constants'
import { mockResponse } from '../../mocks/mockResponse'

/** How a user signs in; the provider "Lyntr@" means single sign-on through the identity gateway. */
export interface IdentityContext {
  client?: string
  type?: string
  provider?: string
  tokenUrl?: string
  useSystemBrowser?: boolean
}

/**
 * The server calls the address `tokenUrlV2`. Omitting `tokenUrl` here keeps code from reading that
 * name off the raw answer by mistake.
 */
interface IdentityContextAnswer extends Omit<IdentityContext, 'tokenUrl'> {
  tokenUrlV2?: string
}

export interface SupportEmail {
  email: string
  fullName: string
  employer: string
  village: string
}

export interface UserRegion {
  username: string
  regionCode: string
  callbackUrl: string
  isMobile: boolean
}

export const accountApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getIdentityContext: build.query<IdentityContext, { username: string }>({
      query: params => ({
        url: '/v2/identity/context',
        method: 'GET',
        params,
        // The forms show a failure or continue without the answer, and so does the account page.
        opts: { useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.getIdentityContext,
      }),
      // Copies only the known fields, so anything else the server sends stays out of the cache. An
      // empty answer becomes an object whose fields are all undefined, and readers need no check
      // for missing data after a success.
      transformResponse: (answer: IdentityContextAnswer | undefined) => ({
        client: answer?.client,
        type: answer?.type,
        provider: answer?.provider,
        tokenUrl: answer?.tokenUrlV2,
        useSystemBrowser: answer?.useSystemBrowser,
      }),
      providesTags: ['account'],
    }),

    /** Succeeds when an account with this e-mail exists. */
    checkEmailExists: build.query<unknown, { email: string }>({
      query: params => ({
        url: '/v3/registrations/email-exists',
        method: 'GET',
        params,
        mockData: mockResponse.checkEmailExists,
        opts: { useErrorBoundary: 'reportOnly' },
      }),
      providesTags: ['email'],
    }),

    sendSupportEmail: build.mutation<unknown, SupportEmail>({
      // `isLoggedIn` is asked at each sending, not once at start-up, so the same form works before
      // and after signing in.
      query: data => ({
        url: '/v1/support/email',
        method: 'POST',
        data,
        opts: { withoutAccessToken: !isLoggedIn(), useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.sendSupportEmail,
      }),
    }),

    setUserRegionCode: build.mutation<unknown, UserRegion>({
      query: data => ({
        url: '/v2/identity/userregioncode',
        method: 'POST',
        data,
        opts: { useErrorBoundary: 'reportOnly', timeLimit: REPEATABLE_WRITE_TIMEOUT },
        mockData: mockResponse.setUserRegionCode,
      }),
    }),

    deleteAccount: build.mutation<unknown, void>({
      query: () => ({
        url: '/v2/user/deleteuser',
        method: 'DELETE',
        opts: { useErrorBoundary: 'reportOnly' },
      }),
      // Callers find the status under `httpStatusCode`: a 409 arrives as `{ httpStatusCode: 409
      // }`, without the server's body. RTK Query applies the fixed tag list below after such a
      // failure too, so the identity context is then refetched as well.
      transformErrorResponse: ({ status }) => ({ httpStatusCode: status }),
      invalidatesTags: ['account'],
    }),
  }),
})

export const {
  useGetIdentityContextQuery,
  useLazyGetIdentityContextQuery,
  useCheckEmailExistsQuery,
  useLazyCheckEmailExistsQuery,
  useSendSupportEmailMutation,
  useSetUserRegionCodeMutation,
  useDeleteAccountMutation,
} = accountApi
