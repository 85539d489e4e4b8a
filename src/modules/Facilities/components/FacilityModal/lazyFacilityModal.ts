import { lazyPart } from '@/helpers/lazyPart'

/** Needs no texts of its own: it uses the `label` of the surrounding screen. */
export const FacilityModal = lazyPart(() => import('./FacilityModal'))
