import { isValidElement, type ReactNode } from 'react'

/** The display name of a component, by which layouts recognise their children, or the tag name of an HTML element. */
export function getDisplayName(child: ReactNode) {
  if (!isValidElement(child)) return undefined
  if (typeof child.type === 'string') return child.type
  return (child.type as { displayName?: string }).displayName
}

export const isOneOf = (names: string[], child: ReactNode) => names.includes(getDisplayName(child) ?? '')

export const isActionsBar = (child: ReactNode) => isOneOf(['ActionsBar', 'ActionsBar.Static'], child)
