import { matchRoute } from '@/helpers/routing/matchRoute'
import { pagePaths } from '../config'

/** The place that a scanned code stands for: the ids in the address of its landing page, on whatever host. */
export function readLocationCode(text: string) {
  if (!URL.canParse(text)) return undefined
  const { pathname } = new URL(text)
  const { siteId, locationId } =
    matchRoute({ path: pagePaths.QrLandingPage, caseSensitive: false }, pathname)?.params ?? {}
  return siteId && locationId ? { siteId, locationId } : undefined
}
