import { APP_NAME } from '@/config/settings'
import { isInternalPath } from '@/helpers/misc/urls'

/** The client's path in a link that was opened outside the app; undefined if it has none. */
export function getDeepLinkPath(url: string) {
  const { pathname, search } = new URL(url)
  const prefix = `/${APP_NAME}`
  const path = pathname.startsWith(prefix) ? `/${pathname.slice(prefix.length)}` : pathname
  const target = path.replace('//', '/') + search
  return isInternalPath(target) ? target : undefined
}
