import { APP_NAME } from '@/config/settings'
import { isInternalPath } from '@/helpers/misc/urls'

/** The page that an opened link names, or nothing when it leads nowhere in the app. */
export function getDeepLinkPath(url: string) {
  const { pathname, search } = new URL(url)
  const prefix = `/${APP_NAME}`
  const path = pathname.startsWith(prefix) ? `/${pathname.slice(prefix.length)}` : pathname
  const target = path.replace('//', '/') + search
  return isInternalPath(target) ? target : undefined
}
