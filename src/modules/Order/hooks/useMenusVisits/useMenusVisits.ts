/*
 * Counts in kept storage how often each menu of a site is opened, under one key per site. The list
 * handed out is read once per site, while each increase reads the storage afresh and writes the
 * whole list back, so the two can differ until the component mounts anew.
 */
import { useCallback, useMemo } from 'react'
import { keepValue, readKeptValue } from '@/helpers/keptValue'
import { menuVisitCacheKey } from '../../config'
import type { MenuVisit } from '../../types/menuSelector.types'

const getKey = (siteId: string) => `${menuVisitCacheKey}_${siteId}`

const isVisit = (entry: Partial<MenuVisit> | null): entry is MenuVisit =>
  typeof entry?.menuId === 'string' && typeof entry.visits === 'number' && entry.visits > 0

/** Ignores invalid entries in the storage. */
function readVisits(siteId: string) {
  const kept = readKeptValue(getKey(siteId))
  return Array.isArray(kept) ? (kept as (Partial<MenuVisit> | null)[]).filter(isVisit) : []
}

/** How often the user has opened each of the site's menus, in the order of the first visits. */
export function useMenusVisits(siteId: string) {
  const menusVisits = useMemo(() => readVisits(siteId), [siteId])

  const increaseMenuVisits = useCallback(
    (menuId: string) => {
      // Read again here, since menusVisits may be older than the last increase, and counting from
      // it would lose visits.
      const visits = readVisits(siteId)
      const isKnown = visits.some(visit => visit.menuId === menuId)
      const increased = visits.map(visit =>
        visit.menuId === menuId ? { ...visit, visits: visit.visits + 1 } : visit,
      )
      keepValue(getKey(siteId), isKnown ? increased : [...visits, { menuId, visits: 1 }])
    },
    [siteId],
  )
  return { menusVisits, increaseMenuVisits }
}
