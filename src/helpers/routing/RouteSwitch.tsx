import { createContext, isValidElement, type ReactNode, use, useMemo } from 'react'
import { Navigate, useLocation } from 'react-router'
import { matchRoute } from './matchRoute'

export interface RouteRow {
  /** An absolute path. A segment with a colon, such as ":id", matches any value. */
  path: string
  /** Matches only this path, not those below it. */
  isExact?: boolean
  element: ReactNode
}

type PathParams = Record<string, string | undefined>

const MatchContext = createContext<{ params: PathParams; matchedPath: string }>({
  params: {},
  matchedPath: '',
})

/** The values of the route's parameters, decoded. */
export const usePathParams = <Name extends string>() => use(MatchContext).params as Record<Name, string>

/** The part of the location's path that the route matched. */
export const useMatchedPath = () => use(MatchContext).matchedPath

function findRoute(routes: RouteRow[], pathname: string) {
  for (const route of routes) {
    const match = matchRoute(route, pathname)
    if (match) return { route, match }
  }
  return undefined
}

/** Preloads the page of a path. If that fails, the page shows an error when it opens. */
export async function preloadPage(routes: RouteRow[], pathname: string) {
  const page = findRoute(routes, pathname)?.route.element
  const { preload } = (isValidElement(page) ? page.type : {}) as { preload?: () => Promise<unknown> }
  await preload?.().catch(() => undefined)
}

/** Renders the first route whose path matches the start of the location. If none does, redirects to the home page. */
export function RouteSwitch({ routes }: { routes: RouteRow[] }) {
  const outer = use(MatchContext)
  const { pathname } = useLocation()
  const found = useMemo(() => findRoute(routes, pathname), [routes, pathname])
  const match = useMemo(
    () => ({ params: { ...outer.params, ...found?.match.params }, matchedPath: found?.match.pathname ?? '' }),
    [outer, found],
  )
  if (!found) return <Navigate to="/home" replace />
  return <MatchContext value={match}>{found.route.element}</MatchContext>
}
