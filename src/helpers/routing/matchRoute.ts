import { matchPath } from 'react-router'

/** An address typed by hand may hold a "%" that stands for itself. */
export function decodeSegment(segment: string) {
  try {
    return decodeURIComponent(segment)
  } catch {
    return segment
  }
}

interface RoutePattern {
  path: string
  isExact?: boolean
  caseSensitive?: boolean
}

/** What a path holds at the colon segments of a route, decoded, if it belongs to that route. */
export function matchRoute({ path, isExact = false, caseSensitive = true }: RoutePattern, pathname: string) {
  const match = matchPath({ path, end: isExact, caseSensitive }, pathname)
  if (!match) return undefined
  const values = Object.entries(match.params).map(([name, value = '']) => [name, decodeSegment(value)])
  return { params: Object.fromEntries(values) as Record<string, string>, pathname: match.pathname }
}
