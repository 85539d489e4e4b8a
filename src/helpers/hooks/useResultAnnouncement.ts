import type { ReactNode } from 'react'
import { useAnnouncement } from './useAnnouncement'
import { useLabel } from './useLabel'

/** Tells those who listen how many items a list shows, or what it says in their place; nothing while it waits. */
export function useResultAnnouncement(count: number | undefined, emptyText: ReactNode) {
  const label = useLabel({ moduleId: 'Core', keyPrefix: 'HomePage' })
  const results = count && `${count} ${label(count === 1 ? 'Ref: result' : 'Ref: results')}`
  useAnnouncement(count === 0 ? emptyText : results)
}
