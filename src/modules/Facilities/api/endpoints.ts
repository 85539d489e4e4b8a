/*
 * Gives the facilities API its request table and paths for each brand. By default the id of a
 * facility is part of the path and there is no parameter; for `lumora` the path is fixed and the
 * id travels as a query parameter.
 */
import { gatewayPath } from '@/api/gatewayPath'
import { api, tolvApi, type EndpointTable } from '@/api/tables'
import type { QueryParams } from '@/api/types'
import { getAppSpecificData } from '@/helpers/misc/brand'

interface FacilitiesEndpointSet {
  api: EndpointTable
  getAllFacilities: string
  getOneFacility: (id: string) => string
  getFacilityParam: (id: string) => QueryParams | undefined
}

export const getApiEndpoints = () =>
  getAppSpecificData<FacilitiesEndpointSet>({
    default: {
      api: tolvApi,
      getAllFacilities: '/v1/facilities',
      getOneFacility: id => gatewayPath`/v1/facilities/${id}`,
      getFacilityParam: () => undefined,
    },
    lumora: {
      api,
      getAllFacilities: '/v2/facility/list',
      getOneFacility: () => '/v2/facility',
      getFacilityParam: id => ({ id }),
    },
  })
