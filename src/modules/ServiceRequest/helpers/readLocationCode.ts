import { matchRoute } from '@/helpers/routing/matchRoute'
import { pagePaths } from '../config'

/** Reads the ids from a scanned link to the landing page, whatever its host. */
export function readLocationCode(text: string) {
  if (!URL.canParse(text)) return undefined
  const { pathname } = new URL(text)
  const { siteId, locationId } =
    matchRoute({ path: pagePaths.QrLandingPage, caseSensitive: false }, pathname)?.params ?? {}
  return siteId && locationId ? { siteId, locationId } : undefined
}
