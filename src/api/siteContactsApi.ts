/*
 * Adds the search for a site's contacts to the second platform's endpoint table and exports the
 * hook for it. The answer's list goes through `fillAll` with `nobody` as the pattern, so
 * components work with complete `SiteContact` records. The mock data is imported on demand.
 */
import { fillAll, type Received } from '@/helpers/fillMissing'
import { createMockAnswers } from './mockAnswer'
import { tolvApi } from './tables'

/** A person of the user's site. */
export interface SiteContact {
  contactId: string
  firstName: string
  lastName: string
  email: string
}

const nobody: SiteContact = { contactId: '', firstName: '', lastName: '', email: '' }

const mockResponse = createMockAnswers(
  () => import('./siteContactsMock'),
  answer => ({ getSiteContacts: answer(200, 'siteContacts') }),
)

export const siteContactsApi = tolvApi.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    /** A failed call counts as no match, so that search fields need no error state. */
    getSiteContacts: build.query<SiteContact[], { search: string; pageSize: number }>({
      // Written as `queryFn` because `query` would pass a failure on to the hook. Here only `data`
      // is taken from the result, so an error goes no further, and `answer?.data` is then
      // undefined.
      async queryFn(params, _api, _options, baseQuery) {
        const { data } = await baseQuery({
          url: '/v1/servicerequests/contacts',
          method: 'GET',
          params,
          opts: { useErrorBoundary: 'reportOnly' },
          mockData: mockResponse.getSiteContacts,
        })
        const answer = data as { data?: Received<SiteContact>[] | null } | null | undefined
        return { data: fillAll(answer?.data, nobody) }
      },
      providesTags: ['service_requests'],
    }),
  }),
})

export const { useGetSiteContactsQuery } = siteContactsApi
