/*
 * Chooses, by brand, an API and the service request paths that belong to it. Both sets have the
 * same keys, so callers need not know the brand.
 */
import { gatewayPath } from '@/api/gatewayPath'
import { api, tolvApi } from '@/api/tables'
import { getAppSpecificData } from '@/helpers/misc/brand'

export const getApiEndpoints = () =>
  getAppSpecificData({
    default: {
      api: tolvApi,
      getServiceRequests: '/v1/servicerequests',
      getServiceRequest: (id: string) => gatewayPath`/v1/servicerequests/${id}`,
      create: '/v1/servicerequests',
      validateQrCode: '/v1/servicerequests/validateqrcode',
    },
    lumora: {
      api,
      getServiceRequests: '/v2/servicerequest/list',
      // Takes no id, since the path is the same for each request; the caller has to send the id as
      // a parameter.
      getServiceRequest: () => '/v2/servicerequest',
      create: '/v2/servicerequest',
      validateQrCode: '/v2/servicerequest/validateqrcode',
    },
  })
