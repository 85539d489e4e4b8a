import { lazyPart } from '@/helpers/lazyScreen'

export { useGetFacilitiesListQuery } from './api/api'
export type { FacilityDataItem } from './api/api.types'
export { readFacilities } from './api/readFacilities'
export { getFacilityType } from './helpers/getFacilityType'
export { FacilityType } from './types/types'

/** Shows its texts through the lookup of the screen that asks. */
export const FacilityModal = lazyPart(() => import('./components/FacilityModal/FacilityModal'))
