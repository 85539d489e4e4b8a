/*
 * Defines the queries for lists of sites and for a site by its code, and the two mutations that
 * change the user's site. Both mutations take the same path: `requestSwitch` asks the gateway, an
 * error or an abort ends the work there, and otherwise a thunk from `siteSwitch` brings the client
 * up to date. The queries share the tag `sites`, through which a switch can have them refetched.
 */
import { ignoreErrorPageOption, type ErrorPageOption } from '@/api/errorPageOption'
import { watchCaller } from '@/helpers/watchCaller'
import type { AppDispatch } from '@/store/types'
import { mockResponse } from '../mocks/mockResponse'
import type { Site } from '../types/sitesState'
import { getApiEndpoints } from './endpoints'
import { readSites } from './readSites'
import { afterFirstSite, afterSiteSwitch, requestSwitch } from './siteSwitch'

/**
 * Evaluated once, when the module loads, because the endpoints are injected into a single table.
 * The brand has to be settled by then.
 */
const endpoints = getApiEndpoints()

interface SiteByCodeResult {
  contract: { id: string; name: string }
  site: { id: string; name: string }
}

export interface SiteSelection {
  site: Pick<Site, 'id' | 'name' | 'locationtype'>
  /** Whether to refetch the lists of sites afterwards. */
  shouldInvalidateCache?: boolean
}

type NoArguments = Record<string, never>

/** The error of a switch that signing out has aborted. A late answer must not change the next user's site. */
const signedOut = {}

export const sitesApi = endpoints.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getSites: build.query<Site[], ErrorPageOption>({
      // The option is part of the query's argument and would by default be part of the cache key.
      // `serializeQueryArgs` replaces that default.
      query: ({ useErrorBoundary }) => ({
        url: endpoints.getAvailableSites,
        method: 'GET',
        opts: { useErrorBoundary },
        mockData: mockResponse.getSites,
      }),
      serializeQueryArgs: ignoreErrorPageOption,
      transformResponse: readSites,
      providesTags: ['sites'],
    }),

    getPublicSites: build.query<Site[], NoArguments>({
      query: params => ({
        url: endpoints.getPublicSites,
        method: 'GET',
        params,
        mockData: mockResponse.getPublicSites,
      }),
      transformResponse: readSites,
      providesTags: ['sites'],
    }),

    getSiteByCode: build.query<SiteByCodeResult, { code: string } & ErrorPageOption>({
      // This query keeps the default cache key, so the same code with another `useErrorBoundary`
      // is a separate entry.
      query: ({ code, useErrorBoundary }) => ({
        url: endpoints.getSiteByCodeUrl,
        method: 'GET',
        params: { code },
        opts: { useErrorBoundary },
        mockData: mockResponse.getSiteByCode,
      }),
      providesTags: ['sites'],
    }),

    /** Resolves after everything that depends on the site has been updated. */
    selectSite: build.mutation<null, SiteSelection>({
      async queryFn({ site }, { dispatch, signal }, _options, baseQuery) {
        // Has to come before the request, since `afterSiteSwitch` later asks whether the page and
        // the user are still those of this moment.
        const caller = watchCaller()
        const request = { data: { siteId: site.id, site }, mockData: mockResponse.selectSite }
        const error = await requestSwitch(site.id, request, baseQuery)
        // An error from the gateway takes precedence. `signedOut` fills in if the gateway has
        // accepted the switch but the mutation was aborted meanwhile. In both cases the context
        // and the device's data stay untouched.
        if (error || signal.aborted) return { error: error ?? signedOut }
        await (dispatch as AppDispatch)(afterSiteSwitch(site.id, caller))
        return { data: null }
      },
      // Looks only at the flag, not at the outcome: with `shouldInvalidateCache` set, a switch
      // that returns an error refetches the lists too. Without the flag they stay as they are.
      invalidatesTags: (_result, _error, { shouldInvalidateCache }) =>
        shouldInvalidateCache ? ['sites'] : [],
    }),

    /** The user's first choice of a site, which also assigns a contract. True if their context has a site. */
    setInitialSiteAndContract: build.mutation<boolean, { siteId: string }>({
      async queryFn({ siteId }, { dispatch, signal }, _options, baseQuery) {
        // `requestSwitch` adds its time limit to these options, and uses others when it asks for
        // the context. `as const` keeps 'reportOnly' a literal type, which would otherwise widen
        // to `string`.
        const request = {
          data: { siteId },
          mockData: mockResponse.setInitialSiteAndContract,
          opts: { useErrorBoundary: 'reportOnly' },
        } as const
        const error = await requestSwitch(siteId, request, baseQuery)
        // An abort stops here as in `selectSite`, before the token is renewed or anything on the
        // device is dropped.
        if (error || signal.aborted) return { error: error ?? signedOut }
        // False is a result, not an error: the gateway has accepted the choice, but the reloaded
        // context has no site.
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
