import { ALLOWED_ATTRIBUTES } from './sanitize/sanitize'

/**
 * Attributes of rich texts beyond the sanitiser's own list: list numbers, merged cells and the targets of links within
 * the text.
 */
export const TEXT_ATTRIBUTES = {
  ...ALLOWED_ATTRIBUTES,
  '*': [...ALLOWED_ATTRIBUTES['*'], 'id'],
  ol: ['start'],
  td: ['colspan', 'rowspan'],
  th: ['colspan', 'rowspan'],
}

/** Whether a link leads to another place in the same text, as those of footnotes do. */
export const isTextPlace = (address: string | null): address is string => address?.startsWith('#') ?? false

/** The sanitiser adds this prefix to the ids in a text, so that they can't equal those of the client. */
const ID_PREFIX = 'user-content-'

/** Scrolls to the target of the clicked link and focuses it, so that Tab goes on from there. */
export function showTextPlace(event: Pick<MouseEvent, 'currentTarget' | 'preventDefault'>) {
  event.preventDefault()
  const address = (event.currentTarget as HTMLAnchorElement).getAttribute('href') ?? ''
  const place = document.getElementById(ID_PREFIX + address.slice(1))
  if (!place) return
  place.tabIndex = -1
  place.focus({ preventScroll: true })
  place.scrollIntoView()
}
