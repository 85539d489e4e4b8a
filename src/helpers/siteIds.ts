/** The ids of an article's or event's sites. Some answers contain only the ids. */
export type SiteList = ({ id: string } | string | null)[] | null | undefined

export const readSiteIds = (sites: SiteList) =>
  (sites ?? []).flatMap(site => (typeof site === 'string' ? site : (site?.id ?? [])))

/** An item without sites belongs to all of them. */
export const isOfOtherSite = (siteIds: string[], siteId: string) =>
  siteIds.length > 0 && !siteIds.includes(siteId)
