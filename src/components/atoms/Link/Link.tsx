/*
 * Chooses the kind of link that fits an address. A string first goes through readAddress, then
 * external URLs go to ExternalLink, mail and phone addresses to a plain anchor, and the rest to
 * RouteLink.
 */
import { memo, type ComponentProps, type ReactNode } from 'react'
import type { To } from 'react-router'
import { isExternalUrl } from '@/helpers/misc/urls'
import { partId } from '@/helpers/partId'
import { ExternalLink } from './ExternalLink'
import { readAddress } from './readAddress'
import { RouteLink } from './RouteLink'

interface LinkProps extends Omit<ComponentProps<'a'>, 'href'> {
  to: To
  children?: ReactNode
  srOnlyText?: string
  'data-testid'?: string
}

/** A link to a page of the app, or to an external URL, which opens in the in-app browser. */
export const Link = memo(function Link(props: LinkProps) {
  const { to: address, children, srOnlyText, 'data-testid': testId, ...rest } = props
  const to = typeof address === 'string' ? readAddress(address) : address

  if (typeof to === 'string' && isExternalUrl({ to })) {
    return (
      <ExternalLink to={to} data-testid={partId(testId, 'external-link')} {...rest}>
        {children}
        <span className="sr-only" data-testid={partId(testId, 'external-link-sr-text')}>
          {srOnlyText}
        </span>
      </ExternalLink>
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
  // The router would resolve such an address as a relative path. Case is ignored because
  // readAddress returns the address as it was written.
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
