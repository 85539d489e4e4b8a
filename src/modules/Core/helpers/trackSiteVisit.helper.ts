import type { ActiveSite, Contract } from '../types/coreState'

export default function trackSiteVisit(_visit: {
  contactId: string
  site?: ActiveSite | null
  contract?: Contract | null
  language: string
}) {}
