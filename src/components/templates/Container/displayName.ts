import { isValidElement, type ReactNode } from 'react'

/** The display name by which layouts recognise their children; the tag of a plain element. */
export function getDisplayName(child: ReactNode) {
  if (!isValidElement(child)) return undefined
  if (typeof child.type === 'string') return child.type
  return (child.type as { displayName?: string }).displayName
}
