/*
 * Wraps a dynamic import of the SwitchSite component in lendPart.
 */
import { lendPart } from '@/modules/lend'

export const SwitchSite = lendPart('Sites', () => import('./SwitchSite'))
