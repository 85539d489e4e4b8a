/*
 * Gets tokens either for a password or for a completed single sign-on, and signs the user in with
 * them. Both mutations start the request without an access token and pass it, still open, to
 * `signInWithAnswer` with the abort signal and the user's details. What that action returns
 * becomes the result of the mutation.
 */
import { api } from '@/api/tables'
import type { TokenResponse } from '@/api/types'
import { REPEATABLE_WRITE_TIMEOUT } from '@/config/constants'
import { CLIENT_ID } from '@/config/settings'
import type { AppDispatch } from '@/store/types'
import { signInWithAnswer } from '../../actions/signIn'
import { mockResponse } from '../../mocks/mockResponse'
import { coreConfig } from '../coreConfig'

export interface Login {
  geoCode: string
  username: string
  psw: string
  currentLanguageCode: string
  scope: string
  /**
   * If this or `grant_type` is left out, the app's own `CLIENT_ID` and the 'password' grant are
   * used.
   */
  client_id?: string
  grant_type?: string
}

export interface IdpLogin {
  username: string
  geocode: string
  type: string
  currentLanguageCode: string
}

export const loginApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    login: build.mutation<TokenResponse, Login>({
      async queryFn(login, { dispatch, signal }, _options, baseQuery) {
        // The geography and the language aren't sent with the login; they only go to the sign-in
        // action, which runs once the request is under way.
        const { username, geoCode, currentLanguageCode } = login
        const answer = baseQuery({
          url: '/v2/oauth/token',
          method: 'POST',
          headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
          data: {
            username,
            password: login.psw,
            client_id: login.client_id ?? CLIENT_ID,
            grant_type: login.grant_type ?? 'password',
            scope: login.scope,
          },
          opts: {
            withoutAccessToken: true,
            useErrorBoundary: 'reportOnly',
            timeLimit: REPEATABLE_WRITE_TIMEOUT,
          },
          mockData: mockResponse.login,
        })
        const enter = dispatch as AppDispatch
        const user = { username, currentGeoCode: geoCode }
        const result = await enter(signInWithAnswer({ answer, signal }, user, currentLanguageCode))
        // Makes mounted queries load the account data anew for this user, and only after a
        // successful sign-in. The table has to come from `coreConfig`: for the default brand, the
        // user context lives in another table than this login, and invalidating `api` would miss
        // it.
        if ('data' in result) enter(coreConfig().api.util.invalidateTags(['userContext']))
        return result
      },
    }),

    /** Exchanges a completed single sign-on for tokens. */
    getIdpAccessToken: build.mutation<TokenResponse, IdpLogin>({
      async queryFn(
        { username, geocode, type, currentLanguageCode },
        { dispatch, signal },
        _options,
        baseQuery,
      ) {
        // `useErrorBoundary` isn't set here, unlike in the password login, so a failure is treated
        // in the client's default way.
        const answer = baseQuery({
          url: '/v2/identity/token',
          method: 'POST',
          data: { username, type },
          opts: { withoutAccessToken: true, timeLimit: REPEATABLE_WRITE_TIMEOUT },
          mockData: mockResponse.login,
        })
        // This form spells the field `geocode`, but the sign-in action expects `currentGeoCode`
        // from both logins. `isSSOUser` is what sets this user apart from one with a password.
        const user = { username, currentGeoCode: geocode, isSSOUser: true }
        return (dispatch as AppDispatch)(signInWithAnswer({ answer, signal }, user, currentLanguageCode))
      },
    }),
  }),
})

export const { useLoginMutation, useGetIdpAccessTokenMutation } = loginApi
