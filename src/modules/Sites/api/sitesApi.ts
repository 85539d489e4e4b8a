import { ignoreErrorPageOption, type ErrorPageOption } from '@/api/errorPageOption'
import { requirePresent } from '@/api/requirePresent'
import { readItems } from '@/helpers/readItems'
import type { AppDispatch } from '@/store/types'
import { mockResponse } from '../mocks/mockResponse'
import type { Site } from '../types/sitesState'
import { getApiEndpoints } from './endpoints'
import { afterFirstSite, afterSiteSwitch } from './siteSwitch'

const endpoints = getApiEndpoints()

interface SiteByCodeResult {
  contract: { id: string; name: string }
  site: { id: string; name: string }
}

export interface SiteSelection {
  site: Pick<Site, 'id' | 'name' | 'locationtype'>
  /** Fetches the site lists again afterwards. */
  shouldInvalidateCache?: boolean
}

type NoArguments = Record<string, never>

/** An answer that names no sites is a failure, no empty list. */
const toSites = ({ sites }: { sites?: (Site | null)[] }) => readItems(requirePresent(sites))

/** Signing out breaks off a switch; its late answer is nothing to the next user. */
const signedOut = {}

export const sitesApi = endpoints.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getSites: build.query<Site[], ErrorPageOption>({
      query: ({ useErrorBoundary }) => ({
        url: endpoints.getAvailableSites,
        method: 'GET',
        opts: { useErrorBoundary },
        mockData: mockResponse.getSites,
      }),
      serializeQueryArgs: ignoreErrorPageOption,
      transformResponse: toSites,
      providesTags: ['sites'],
    }),

    getPublicSites: build.query<Site[], NoArguments>({
      query: params => ({
        url: endpoints.getPublicSites,
        method: 'GET',
        params,
        mockData: mockResponse.getPublicSites,
      }),
      transformResponse: toSites,
      providesTags: ['sites'],
    }),

    getSiteByCode: build.query<SiteByCodeResult, { code: string } & ErrorPageOption>({
      query: ({ code, useErrorBoundary }) => ({
        url: endpoints.getSiteByCodeUrl,
        method: 'GET',
        params: { code },
        opts: { useErrorBoundary },
        mockData: mockResponse.getSiteByCode,
      }),
      providesTags: ['sites'],
    }),

    /** Completes when everything that hangs on the site has followed. */
    selectSite: build.mutation<null, SiteSelection>({
      async queryFn({ site }, { dispatch, signal }, _options, baseQuery) {
        const { error } = await baseQuery({
          url: endpoints.selectSite(site.id),
          method: 'POST',
          data: { siteId: site.id, site },
          mockData: mockResponse.selectSite,
        })
        if (error || signal.aborted) return { error: error ?? signedOut }
        await (dispatch as AppDispatch)(afterSiteSwitch(site.id))
        return { data: null }
      },
      invalidatesTags: (_result, _error, { shouldInvalidateCache }) =>
        shouldInvalidateCache ? ['sites'] : [],
    }),

    /** The first choice of a site; it attaches the user to the site's contract. True once the client knows the site. */
    setInitialSiteAndContract: build.mutation<boolean, { siteId: string }>({
      async queryFn({ siteId }, { dispatch, signal }, _options, baseQuery) {
        const { error } = await baseQuery({
          url: endpoints.selectSite(siteId),
          method: 'POST',
          data: { siteId },
          mockData: mockResponse.setInitialSiteAndContract,
          opts: { useErrorBoundary: 'reportOnly' },
        })
        if (error || signal.aborted) return { error: error ?? signedOut }
        return { data: await (dispatch as AppDispatch)(afterFirstSite(siteId)) }
      },
    }),
  }),
})

export const {
  useGetSitesQuery,
  useLazyGetSitesQuery,
  useGetPublicSitesQuery,
  useLazyGetSiteByCodeQuery,
  useSelectSiteMutation,
  useSetInitialSiteAndContractMutation,
} = sitesApi
