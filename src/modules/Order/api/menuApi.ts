/*
 * Adds the query for a site's menus on a day to the shared API. An invalid day ends in an empty
 * list at once; otherwise the answer passes through readMenus before it is cached, so components
 * get menus with their gaps filled.
 */
import { ignoreErrorPageOption, type ErrorPageOption } from '@/api/errorPageOption'
import { tolvApi } from '@/api/tables'
import { isDay } from '@/helpers/readDateTime'
import { mockResponse } from '../mocks/mockResponse'
import type { FacilityMenu } from '../types/menuSelector.types'
import { readMenus, type MenusAnswer } from './readMenus'

interface MenusQuestion extends ErrorPageOption {
  siteId: string
  /** "2024-07-23". A link may contain an invalid day, for which no request is sent. */
  menuDate: string
}

export const menuApi = tolvApi.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getMenus: build.query<FacilityMenu[], MenusQuestion>({
      // The error option is split off so that it isn't sent as a URL parameter.
      async queryFn({ useErrorBoundary, ...params }, _api, _options, baseQuery) {
        if (!isDay(params.menuDate)) return { data: [] }
        const { data, error } = await baseQuery({
          url: '/v1/menus',
          method: 'GET',
          params,
          opts: { useErrorBoundary },
          mockData: mockResponse.getMenus,
        })
        // A queryFn has to return either an error or data.
        return error ? { error } : { data: readMenus(data as MenusAnswer) }
      },
      serializeQueryArgs: ignoreErrorPageOption,
    }),
  }),
})

export const { useGetMenusQuery } = menuApi
