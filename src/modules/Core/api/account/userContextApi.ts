/*
 * Reads and updates the signed-in user's data, which live both in the query cache and in the Core
 * state. A read hands its answer to `takeUserContext`, which stores it or starts a full reload if
 * the site differs. An update patches only the cached copy at once; its tag then triggers a new
 * read, and that read brings the Core state up to date.
 */
import type { AppDispatch } from '@/store/types'
import { takeUserContext } from '../../actions/userContext'
import { mockResponse } from '../../mocks/mockResponse'
import { toCoreUser } from '../../state/userContextReturned'
import type { PreferredLocation } from '../../types/coreState'
import type { UserContext } from '../../types/userContext'
import { coreConfig } from '../coreConfig'

/**
 * Defines the shape of the cached copy. A missing username becomes an empty string, so readers can
 * treat it as text.
 */
const toAccountUserContext = (answer: UserContext) => ({
  ...toCoreUser(answer),
  username: answer.username ?? '',
})
export type AccountUserContext = ReturnType<typeof toAccountUserContext>

export interface UserContextUpdate {
  mobile?: string
  preferredLanguageCode?: string
  preferredLocationId?: string
  preferredLocation?: PreferredLocation
}

const { api, contextUrl } = coreConfig()

export const userContextApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getAccountUserContext: build.query<AccountUserContext, Record<string, never>>({
      async queryFn(_argument, { dispatch, signal }, _options, baseQuery) {
        const { data, error } = await baseQuery({
          url: contextUrl,
          method: 'GET',
          mockData: mockResponse.getUserContext,
          // The pages fall back to the stored user.
          opts: { useErrorBoundary: 'reportOnly' },
        })
        if (error) return { error }
        const answer = data as UserContext
        // Signing out aborts the query. A late answer must not be stored for the next user.
        if (!signal.aborted) (dispatch as AppDispatch)(takeUserContext(answer))
        // The cache takes the answer even if another site has led to a reload, so it can be ahead
        // of the Core state until that reload is applied.
        return { data: toAccountUserContext(answer) }
      },
      providesTags: ['userContext'],
    }),

    updateUserContext: build.mutation<unknown, UserContextUpdate>({
      query: data => ({
        url: contextUrl,
        method: 'POST',
        data,
        // The phone dialog shows a failure itself; elsewhere the update is not essential.
        opts: { useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.updateUserContext,
      }),
      invalidatesTags: ['userContext'],
      onQueryStarted({ mobile, preferredLocation }, { dispatch, queryFulfilled }) {
        // The `{}` must equal the argument of the readers, as it is part of the cache key. If
        // nothing is cached under it, there is nothing to patch or undo.
        const { undo } = dispatch(
          userContextApi.util.updateQueryData('getAccountUserContext', {}, account => {
            // An empty or missing number leaves the cached one alone. A new language or location
            // id isn't patched and shows up only with the refetch.
            if (mobile) account.mobile = mobile
            if (preferredLocation) account.preferredLocation = preferredLocation
          }),
        )
        // Runs only after a failure and restores the values from before the patch. It also handles
        // the rejection, which would otherwise be reported as unhandled.
        queryFulfilled.catch(undo)
      },
    }),
  }),
})

export const { useGetAccountUserContextQuery, useUpdateUserContextMutation } = userContextApi
