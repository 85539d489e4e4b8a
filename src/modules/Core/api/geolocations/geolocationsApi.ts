/*
 * Loads the list of geographies and spreads it to three places: the query cache, the store and,
 * for the current region code, `localStorage`. The list is first passed through `readGeographies`,
 * and the cache and the store get that same result. An empty answer changes neither the store nor
 * the saved region.
 */
import { api, tolvApi } from '@/api/tables'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { getAppSpecificData } from '@/helpers/misc/brand'
import { readGeographies } from '@/helpers/readGeographies'
import type { Geography } from '@/store/types'
import { getApiEndpoints } from '../../config'
import { mockResponse } from '../../mocks/mockResponse'
import { persistShared } from '../../state/persistDescriptors'

export interface GeographiesAnswer {
  /** The server's default geography. */
  geolocationCode?: string
  geolocations: Geography[]
}

/**
 * The table is chosen once, when the module loads, and the exported hooks belong to it.
 */
const table = getAppSpecificData({ default: tolvApi, lumora: api })

export const geolocationsApi = table.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getGeographies: build.query<GeographiesAnswer | undefined, void>({
      async queryFn(_argument, { dispatch }, _options, baseQuery) {
        const { data, error } = await baseQuery({
          url: getApiEndpoints().getGeographies,
          method: 'GET',
          headers: { RegionCode: 'EU' },
          mockData: mockResponse.getGeographies,
          // The pages that need the list show a failure themselves.
          opts: { useErrorBoundary: 'reportOnly' },
        })
        if (error) return { error }
        const answer = data as GeographiesAnswer | undefined
        if (answer) {
          const geolocationCode = answer.geolocationCode ?? ''
          const geolocations = readGeographies(answer.geolocations)
          // Gives undefined for a code that isn't in the list, and for the null that
          // `localStorage` returns when nothing has been chosen.
          const regionOf = (geoCode: string | null) =>
            geolocations.find(({ code }) => code === geoCode)?.regionCode
          // Without a default from the server, the saved region stays as it is, even if the user's
          // own choice is in the list.
          if (geolocationCode) {
            const chosen = localStorage.getItem(LOCAL_STORAGE_KEYS.CURRENT_GEO_CODE)
            // The user's choice goes before the server's default. If 'FR' was chosen but is no
            // longer listed, and the default 'NO' has region 'EU', the result is 'EU'. If neither
            // is listed, an empty string replaces the saved region.
            const region = regionOf(chosen) ?? regionOf(geolocationCode) ?? ''
            localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE, region)
          }
          // Comes after the region has been saved, so code that reacts to this action already
          // reads the new one.
          dispatch({
            type: 'GEOGRAPHIES_RETURNED',
            defaultGeoCode: geolocationCode,
            geographiesList: geolocations,
            persistLocally: persistShared,
          })
          // The raw list in `answer` is overwritten by the one that has been read, so components
          // never see the unprocessed entries.
          return { data: { ...answer, geolocations } }
        }
        return { data: undefined }
      },
      providesTags: ['geolocations'],
      // Also keeps a failure, or every page would retry.
      keepUnusedDataFor: 12 * 3600,
    }),
  }),
})

export const { useGetGeographiesQuery, useLazyGetGeographiesQuery } = geolocationsApi
