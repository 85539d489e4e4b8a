import { isInternalPath } from '@/helpers/misc/urls'

const OPENED_SCHEMES = ['http:', 'https:', 'mailto:', 'tel:']

/**
 * A link's target: empty for schemes that are not allowed, and the full URL for "//host" and variants with backslashes,
 * which look like paths but leave the app.
 */
export function readAddress(to: string) {
  if (isInternalPath(to)) return to
  const scheme = /^[a-z][\w+.-]*:/i.exec(to)?.[0].toLowerCase()
  if (scheme) return OPENED_SCHEMES.includes(scheme) ? to : ''
  const base = `https://${window.location.host}`
  if (!/^[/\\]/.test(to)) return to
  return URL.canParse(to, base) ? new URL(to, base).href : ''
}
