/*
 * Selects the API table and the URLs for sites by brand. The variants have the same keys, so
 * callers need not know which one they get.
 */
import { gatewayPath } from '@/api/gatewayPath'
import { api, tolvApi } from '@/api/tables'
import { getAppSpecificData } from '@/helpers/misc/brand'

export const getApiEndpoints = () =>
  getAppSpecificData({
    default: {
      api: tolvApi,
      getAvailableSites: '/v1/sites/user-available',
      getPublicSites: '/v1/sites/public',
      getSiteByCodeUrl: '/v1/sites/by-code',
      selectSite: (siteId: string) => gatewayPath`/v1/sites/switch/${siteId}`,
    },
    lumora: {
      api,
      getAvailableSites: '/v4/sites/available-sites',
      getPublicSites: '/v3/public/available-sites',
      getSiteByCodeUrl: '/v4/registrations/codes',
      // Callers pass the site ID here too, but this path has no place for it. It reaches the
      // gateway in the request's data.
      selectSite: () => '/v4/users/activesite',
    },
  })
