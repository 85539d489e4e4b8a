/*
 * Asks whether the installed app needs an update and hands the answer both to the query cache and,
 * by a plain action, to the store. The 'app_version' tag is invalidated at the end of each applied
 * user context load, so a mounted query then asks again.
 */
import { tolvApi } from '@/api/tables'
import { mockResponse } from '../../mocks/mockResponse'
import type { AppVersionInfo } from '../../types/coreState'

export interface AppUpdateRequest {
  appId: string
  appVersion: string
  platform: string
  contractId?: string
  siteId?: string
}

export const appUpdateApi = tolvApi.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getAppUpdate: build.query<AppVersionInfo | null, AppUpdateRequest>({
      async queryFn(request, { dispatch }, _options, baseQuery) {
        const { data, error } = await baseQuery({
          url: '/v1/appupdate',
          method: 'GET',
          params: { ...request },
          // Without an answer, the user continues with the installed version.
          opts: { useErrorBoundary: 'reportOnly' },
          mockData: mockResponse.getAppVersion,
        })
        if (error) return { error }
        const appVersionInfo = data as AppVersionInfo | undefined
        // An empty answer dispatches nothing, so version info stored earlier stays. The query
        // still succeeds, with `null` as its data.
        if (appVersionInfo) dispatch({ type: 'GET_APP_VERSION_SUCCESS', appVersionInfo })
        return { data: appVersionInfo ?? null }
      },
      providesTags: ['app_version'],
    }),
  }),
})

export const { useGetAppUpdateQuery } = appUpdateApi
