import type { ComponentProps, MouseEvent } from 'react'
import { useHref, useLinkClickHandler, type To } from 'react-router'

interface RouteLinkProps extends Omit<ComponentProps<'a'>, 'href'> {
  to: To
  state?: unknown
}

/** Leads to another page of the client; the router's own link would bring its prefetching along. */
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
