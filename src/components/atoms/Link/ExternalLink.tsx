import type { ComponentProps, MouseEvent } from 'react'
import { openUrl } from '@/helpers/misc/urls'

interface ExternalLinkProps extends Omit<ComponentProps<'a'>, 'href'> {
  to: string
}

/** A link to an external URL, which opens in the in-app browser. */
export function ExternalLink({ to, onClick, children, ...rest }: ExternalLinkProps) {
  const press = (event: MouseEvent<HTMLAnchorElement>) => {
    onClick?.(event)
    event.preventDefault()
    void openUrl(to)
  }
  return (
    <a {...rest} href={to} onClick={press}>
      {children}
    </a>
  )
}
