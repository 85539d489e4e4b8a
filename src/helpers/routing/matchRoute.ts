import { matchPath } from 'react-router'

/** A URL that was typed by hand may contain a plain "%", which can't be decoded. */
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

/** Returns the decoded parameters of a path, and undefined if it doesn't match the route. */
export function matchRoute({ path, isExact = false, caseSensitive = true }: RoutePattern, pathname: string) {
  const match = matchPath({ path, end: isExact, caseSensitive }, pathname)
  if (!match) return undefined
  const values = Object.entries(match.params).map(([name, value = '']) => [name, decodeSegment(value)])
  return { params: Object.fromEntries(values) as Record<string, string>, pathname: match.pathname }
}
