import type { ReactNode } from 'react'
import { useAnnouncement } from './useAnnouncement'
import { useLabel } from './useLabel'

/**
 * Announces the number of a list's items to screen readers, or the text of an empty list. `count` is undefined while
 * the list is loading.
 */
export function useResultAnnouncement(count: number | undefined, emptyText: ReactNode) {
  const label = useLabel({ moduleId: 'Core', keyPrefix: 'HomePage' })
  const results = count && `${count} ${label(count === 1 ? 'Ref: result' : 'Ref: results')}`
  useAnnouncement(count === 0 ? emptyText : results)
}
