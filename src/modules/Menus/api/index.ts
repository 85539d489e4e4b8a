/*
 * Adds the requests for food facilities and for a day's menu to the shared API, and exports their
 * hooks. Both answers pass through a reader function before they are cached, so components work
 * with the types of this app instead of the raw answer.
 */
import { ignoreErrorPageOption, type ErrorPageOption } from '@/api/errorPageOption'
import { gatewayPath } from '@/api/gatewayPath'
import { api } from '@/api/tables'
import { readFacilities, type FacilityDataItem } from '@/modules/Facilities/frontDoor'
import { mockResponse } from '../mocks/mockResponse'
import type { DaypartMenu } from './api.types'
import { readMenu, type MenusAnswer } from './readMenu'

const NOT_FOUND = 404

/**
 * `overrideExisting` makes a repeated injection replace the endpoints of the same name instead of
 * keeping the earlier ones.
 */
export const menusApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getFoodFacilities: build.query<FacilityDataItem[], { siteId: string } & ErrorPageOption>({
      query: ({ siteId, useErrorBoundary }) => ({
        url: '/v1/menu/facility/list',
        method: 'GET',
        params: { siteId },
        opts: { useErrorBoundary },
        mockData: mockResponse.getFoodFacilities,
      }),
      transformResponse: readFacilities,
      serializeQueryArgs: ignoreErrorPageOption,
    }),

    /** Null for a day without a menu, for which the gateway answers 404. */
    getMenus: build.query<DaypartMenu | null, { facilityId: string; date: string } & ErrorPageOption>({
      // Uses `queryFn` because `transformResponse` runs only for successful requests, while here a
      // failed one, the 404, has to become a result.
      async queryFn({ facilityId, date, useErrorBoundary }, _api, _options, baseQuery) {
        const { data, error } = await baseQuery({
          url: gatewayPath`/v3/facilities/${facilityId}/menu`,
          method: 'GET',
          params: { menuDate: date },
          opts: { useErrorBoundary },
          mockData: mockResponse.getMenus,
        })
        // Past this line an error can only be a 404. It is stored as a successful null, which
        // callers can tell from the undefined of a menu that has not loaded yet.
        if (error && error.status !== NOT_FOUND) return { error }
        return { data: error ? null : readMenu(data as MenusAnswer | null) }
      },
    }),
  }),
})

export const { useGetFoodFacilitiesQuery, useGetMenusQuery } = menusApi
