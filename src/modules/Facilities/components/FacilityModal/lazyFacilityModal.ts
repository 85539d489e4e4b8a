import { lazyPart } from '@/helpers/lazyScreen'

/** Shows its texts through the lookup of the screen that asks. */
export const FacilityModal = lazyPart(() => import('./FacilityModal'))
