/*
 * Adds the endpoints for stays to the shared `tolvApi`: the list, the details of one stay, and a
 * call that triggers an action. Received stays go through `readStays` or `readStay` before they
 * reach the cache. Both queries provide the "accomodation" tag and the action invalidates it, so
 * stays on screen are fetched again after it.
 */
import { apiBaseQuery } from '@/api/apiBaseQuery'
import { requirePresent } from '@/api/requirePresent'
import { gatewayPath } from '@/api/gatewayPath'
import { tolvApi } from '@/api/tables'
import { addDays, toIsoDateString } from '@/helpers/dateTime'
import { readRecord } from '@/helpers/readRecord'
import { mockResponse } from '../mocks/mockResponse'
import type { DetailedStay, Stay } from '../types/stay'
import { readStay, readStays, type ReceivedStay } from './readStays'

/**
 * Counted back from today to the departure: on 10 April 2023, the list starts with departures on
 * 31 December 2022.
 */
const DAYS_BACK = 100

export const accomodationApi = tolvApi.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getStays: build.query<Stay[], void>({
      query: () => ({
        url: '/v1/stays',
        method: 'GET',
        params: { departureDateOnAfter: toIsoDateString(addDays(new Date(), -DAYS_BACK)) },
        mockData: mockResponse.getStays,
      }),
      transformResponse: readStays,
      providesTags: ['accomodation'],
    }),

    getStayDetails: build.query<Stay | DetailedStay, { stayId: string; preferredLanguage: string }>({
      // The language is part of the argument, so each language has its own cache entry for a stay.
      query: ({ stayId, preferredLanguage }) => ({
        url: gatewayPath`/v1/stays/${stayId}`,
        method: 'GET',
        params: { preferredLanguage },
        mockData: mockResponse.getStay,
      }),
      // The answer can be null, so it has to pass `requirePresent` before `readStay` gets it.
      transformResponse: (answer: ReceivedStay | null, _meta, { stayId }) =>
        readStay(requirePresent(readRecord(answer, stayId))),
      // Invalidating the tag without an id, as the action does, covers this one too.
      providesTags: (_stay, _error, { stayId }) => [{ type: 'accomodation', id: stayId }],
    }),

    /** Posts to the `url` of a `StayAction`. */
    postCustomAction: build.mutation<unknown, { url: string }>({
      // The action brings its own full `url`, so a base query is made for it on each call, with
      // that `url` as the base and an empty path.
      queryFn: ({ url }, api, options) =>
        apiBaseQuery({ baseUrl: url })(
          { url: '', method: 'POST', mockData: mockResponse.postAction },
          api,
          options,
        ),
      invalidatesTags: ['accomodation'],
    }),
  }),
})

export const { useGetStaysQuery, useGetStayDetailsQuery, usePostCustomActionMutation } = accomodationApi
