/*
 * Adds the queries for all facilities of a site and for a single one to the shared API. Both read
 * the server's answer into `FacilityDataItem`, so components get the same form from either. The
 * images follow later: `addPictures` changes the cached answer once they have loaded, so the texts
 * can appear first.
 */
import { ignoreErrorPageOption, type ErrorPageOption } from '@/api/errorPageOption'
import { requirePresent } from '@/api/requirePresent'
import type { Received } from '@/helpers/fillMissing'
import { readRecord } from '@/helpers/readRecord'
import { mockResponse } from '../mockResponse'
import { addPictures } from './addPictures'
import type { FacilityDataItem } from './api.types'
import { getApiEndpoints } from './endpoints'
import { readFacilities, readFacility, type FacilitiesAnswer } from './readFacilities'

const endpoints = getApiEndpoints()

/**
 * Injecting again replaces endpoints of the same name, as when the module is reloaded during
 * development.
 */
export const facilitiesApi = endpoints.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getFacilitiesList: build.query<{ facilities: FacilityDataItem[] }, { siteId: string } & ErrorPageOption>({
      query: ({ siteId, useErrorBoundary }) => ({
        url: endpoints.getAllFacilities,
        method: 'GET',
        params: { siteId },
        opts: { useErrorBoundary },
        mockData: mockResponse.getAllFacilities,
      }),
      transformResponse: (answer: FacilitiesAnswer | null) => ({ facilities: readFacilities(answer) }),
      onQueryStarted: (_site, answer) => addPictures(answer, ({ facilities }) => facilities),
      serializeQueryArgs: ignoreErrorPageOption,
      providesTags: ['facilities'],
    }),

    getFacilityDetails: build.query<FacilityDataItem, { facilityId: string }>({
      query: ({ facilityId }) => ({
        url: endpoints.getOneFacility(facilityId),
        method: 'GET',
        params: endpoints.getFacilityParam(facilityId),
        mockData: mockResponse.getOneFacility,
      }),
      transformResponse: (answer: Received<FacilityDataItem> | null, _meta, { facilityId }) =>
        readFacility(requirePresent(readRecord(answer, facilityId))),
      // `addPictures` expects a list; the array holds the cached object itself, so changes to it
      // reach the cache.
      onQueryStarted: (_facility, answer) => addPictures(answer, facility => [facility]),
      // Invalidating one id leaves the other facilities' details alone.
      providesTags: (_facility, _error, { facilityId }) => [{ type: 'facilities', id: facilityId }],
    }),
  }),
})
