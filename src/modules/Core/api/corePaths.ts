import { API_BASE_URL, TOLV_API_HOST } from '@/config/settings'
import { getAppSpecificData } from '@/helpers/misc/brand'

/** The paths that the first page waits for. They are separate from `coreConfig` for the prefetch script. */
export const corePaths = () =>
  getAppSpecificData({
    default: {
      baseUrl: TOLV_API_HOST,
      contextUrl: '/v1/user/context',
      themeUrl: '/v1/user/theme',
      availableServicesUrl: '/v1/sites/:siteId/available-services',
      legalDocumentsVersion: 'v1',
    },
    lumora: {
      baseUrl: API_BASE_URL,
      contextUrl: '/v2/user/context',
      themeUrl: '/v2/user/theme',
      availableServicesUrl: '/v2/site/availableservices',
      legalDocumentsVersion: 'v3',
    },
  })
