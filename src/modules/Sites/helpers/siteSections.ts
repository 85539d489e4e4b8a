/*
 * Divides the site entries into titled sections and cuts them to a number of sites. getSections
 * builds the sections, countSites gives their total, and takeSites returns the first part of them.
 * The last two count appearances, so a site in two sections counts twice in both.
 */
import type { Geography } from '@/store/types'
import type { SiteListEntry } from './siteEntries'

interface SiteSection {
  titleKey: string
  sites: SiteListEntry[]
}

/**
 * The check for an empty country is needed because `includes('')` is true for every name. The
 * comparison is case-sensitive, and without a geography no site matches.
 */
const getSitesByCurrentCountry = (sites: SiteListEntry[], geography?: Geography) =>
  sites.filter(({ address }) => Boolean(address?.country && geography?.name.includes(address.country)))

/** Recently visited sites come first, the latest of them at the top. */
function sortSitesByLastVisited(sites: SiteListEntry[], visited: { id: string }[]) {
  const places = new Map(visited.map(({ id }, index) => [id, index]))
  const placeOf = ({ id }: SiteListEntry) => places.get(id) ?? visited.length
  return sites.toSorted((a, b) => placeOf(a) - placeOf(b))
}

/** A recently visited site in the user's country appears in both of these sections. */
export function getSections(entries: SiteListEntry[], visited: { id: string }[], geography?: Geography) {
  const visitedIds = new Set(visited.map(({ id }) => id))
  const visitedSites = entries.filter(({ id }) => visitedIds.has(id))
  const inCountry = getSitesByCurrentCountry(entries, geography)
  const countryIds = new Set(inCountry.map(({ id }) => id))
  // Excludes the sites of both sections above, so this one never repeats a site.
  const others = entries.filter(({ id }) => !visitedIds.has(id) && !countryIds.has(id))
  const sections: SiteSection[] = [
    { titleKey: 'Recently visited', sites: sortSitesByLastVisited(visitedSites, visited) },
    { titleKey: 'Sites in your country', sites: inCountry },
    { titleKey: 'All other sites', sites: others },
  ]
  // Empty sections are dropped, so no title stands without sites.
  return sections.filter(({ sites }) => sites.length > 0)
}

export const countSites = (sections: SiteSection[]) =>
  sections.reduce((count, { sites }) => count + sites.length, 0)

/** The sections up to the given number of sites. */
export function takeSites(sections: SiteSection[], count: number) {
  // Carries the remaining number from one section to the next: with sections of 1, 1 and 2 sites,
  // a count of 2 goes to 1, then 0, and the third section is left out.
  let left = count
  return sections.flatMap(section => {
    // A negative end would make `slice` count from the back, hence the lower bound of 0.
    const sites = section.sites.slice(0, Math.max(0, left))
    left -= sites.length
    return sites.length > 0 ? { ...section, sites } : []
  })
}
