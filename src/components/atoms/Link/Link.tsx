import { memo, type ComponentProps, type MouseEvent, type ReactNode } from 'react'
import type { To } from 'react-router'
import { isExternalUrl, isInternalPath, openUrl } from '@/helpers/misc/urls'
import { partId } from '@/helpers/partId'
import { RouteLink } from './RouteLink'

interface LinkProps extends Omit<ComponentProps<'a'>, 'href'> {
  to: To
  children?: ReactNode
  srOnlyText?: string
  'data-testid'?: string
}

const OPENED_SCHEMES = ['http:', 'https:', 'mailto:', 'tel:']

/**
 * The link's target: empty for schemes that are not allowed, and the full URL for "//host" and variants with
 * backslashes, which look like paths but leave the app.
 */
function readAddress(to: To) {
  if (typeof to !== 'string' || isInternalPath(to)) return to
  const scheme = /^[a-z][\w+.-]*:/i.exec(to)?.[0].toLowerCase()
  if (scheme) return OPENED_SCHEMES.includes(scheme) ? to : ''
  const base = `https://${window.location.host}`
  if (!/^[/\\]/.test(to)) return to
  return URL.canParse(to, base) ? new URL(to, base).href : ''
}

/** A link to a page of the app, or to an external URL, which opens in the in-app browser. */
export const Link = memo(function Link(props: LinkProps) {
  const { to: address, children, srOnlyText, 'data-testid': testId, ...rest } = props
  const to = readAddress(address)

  if (typeof to === 'string' && isExternalUrl({ to })) {
    const open = (event: MouseEvent) => {
      event.preventDefault()
      void openUrl(to)
    }
    return (
      <a href={to} onClick={open} data-testid={partId(testId, 'external-link')} {...rest}>
        {children}
        <span className="sr-only" data-testid={partId(testId, 'external-link-sr-text')}>
          {srOnlyText}
        </span>
      </a>
    )
  }

  const link = { 'data-testid': partId(testId, 'link'), ...rest }
  const content = (
    <>
      {children}
      {srOnlyText && (
        <span className="sr-only" data-testid={partId(testId, 'link-sr-text')}>
          {srOnlyText}
        </span>
      )}
    </>
  )
  const isMailOrPhone = typeof to === 'string' && /^(?:mailto|tel):/i.test(to)
  return isMailOrPhone ? (
    <a {...link} href={to}>
      {content}
    </a>
  ) : (
    <RouteLink {...link} to={to}>
      {content}
    </RouteLink>
  )
})
