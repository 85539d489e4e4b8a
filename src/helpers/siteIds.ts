/** The sites that an article or event belongs to; some answers name them by their ids alone. */
export type SiteList = ({ id: string } | string | null)[] | null | undefined

export const readSiteIds = (sites: SiteList) =>
  (sites ?? []).flatMap(site => (typeof site === 'string' ? site : (site?.id ?? [])))

/** What belongs to no site in particular belongs to every one. */
export const isOfOtherSite = (siteIds: string[], siteId: string) =>
  siteIds.length > 0 && !siteIds.includes(siteId)
