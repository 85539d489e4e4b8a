import { memo, type ComponentProps, type MouseEvent, type ReactNode } from 'react'
import { Link as RouterLink, type To } from 'react-router'
import { isExternalUrl, isInternalPath, openUrl } from '@/helpers/misc/urls'
import { partId } from '@/helpers/partId'

interface LinkProps extends Omit<ComponentProps<'a'>, 'href'> {
  to: To
  children?: ReactNode
  srOnlyText?: string
  'data-testid'?: string
}

/** "//host" and its disguises look like paths but lead out of the app, so they are written out. */
function writeOut(to: To) {
  if (typeof to !== 'string' || !/^[/\\]/.test(to) || isInternalPath(to)) return to
  const base = `https://${window.location.host}`
  return URL.canParse(to, base) ? new URL(to, base).href : ''
}

/** Leads to a page of the app, or opens an outside address in the in-app browser. */
export const Link = memo(function Link(props: LinkProps) {
  const { to: address, children, srOnlyText, 'data-testid': testId, ...rest } = props
  const to = writeOut(address)

  if (typeof to === 'string' && isExternalUrl({ to })) {
    const open = (event: MouseEvent) => {
      event.preventDefault()
      openUrl(to)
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

  return (
    <RouterLink to={to} data-testid={partId(testId, 'link')} {...rest}>
      {children}
      {srOnlyText && (
        <span className="sr-only" data-testid={partId(testId, 'link-sr-text')}>
          {srOnlyText}
        </span>
      )}
    </RouterLink>
  )
})
