import type { ComponentProps, MouseEvent } from 'react'
import { useHref, useLinkClickHandler, type To } from 'react-router'

interface RouteLinkProps extends Omit<ComponentProps<'a'>, 'href'> {
  to: To
  state?: unknown
}

/** A link to a page of the app. React Router's own `Link` would add its prefetching code to the first screen. */
export function RouteLink({ to, state, target, onClick, children, ...rest }: RouteLinkProps) {
  const href = useHref(to)
  const follow = useLinkClickHandler(to, { state, target })
  const press = (event: MouseEvent<HTMLAnchorElement>) => {
    onClick?.(event)
    if (!event.defaultPrevented) follow(event)
  }
  return (
    <a {...rest} href={href} target={target} onClick={press}>
      {children}
    </a>
  )
}
