import type { ActiveSite, Contract } from '../types/coreState'

export function useCheckAppUpdate(_user: { site?: ActiveSite | null; contract?: Contract | null }) {}
