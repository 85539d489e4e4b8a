import { useEffect, useRef } from 'react'
import { keepValue, readKeptValue } from '@/helpers/keptValue'
import { isAwaited, type QueryState } from '@/helpers/screenQuery'
import { useSite } from '@/modules/Core/hooks/useSite'

interface KeptHeight {
  siteId: string
  /** The window's width, as texts wrap differently in others. */
  width: number
  height: number
}

/**
 * Gives an element, until its query has an answer, the height that it had at the last visit, so that nothing below it
 * moves. `name` is unique among the widgets. At the first visit of a site, or in a window of another width, the element
 * has `data-unsized`; a retry after a failure doesn't set it, as the page is in use by then.
 */
export function useLastHeight(name: string, query: QueryState) {
  const element = useRef<HTMLDivElement>(null)
  const siteId = useSite()?.id
  const key = `height_${name}`
  const isLoaded = query.currentData !== undefined

  useEffect(() => {
    if (!isLoaded || !element.current) return undefined
    const observer = new ResizeObserver(([entry]) =>
      keepValue(key, { siteId, width: innerWidth, height: entry?.contentRect.height }),
    )
    observer.observe(element.current)
    return () => observer.disconnect()
  }, [isLoaded, key, siteId])

  const kept = isAwaited(query) ? (readKeptValue(key) as KeptHeight | null) : null
  const height = kept?.siteId === siteId && kept?.width === innerWidth ? kept.height : undefined
  return {
    height,
    space: {
      ref: element,
      style: { height },
      'data-unsized': (isAwaited(query) && !query.error && height === undefined) || undefined,
    },
  }
}
