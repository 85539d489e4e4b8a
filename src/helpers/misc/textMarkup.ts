import { ALLOWED_ATTRIBUTES } from './sanitize'

/** What a text says with its layout, beyond the sanitiser's own list, and the places to which its links lead. */
export const TEXT_ATTRIBUTES = {
  ...ALLOWED_ATTRIBUTES,
  '*': [...ALLOWED_ATTRIBUTES['*'], 'id'],
  ol: ['start'],
  td: ['colspan', 'rowspan'],
  th: ['colspan', 'rowspan'],
}

/** Whether a link leads to another place of its own text, as footnotes do. */
export const isTextPlace = (address: string | null): address is string => address?.startsWith('#') ?? false

/** The sanitiser begins the ids of a text so, that they meet none of the client's own. */
const ID_PREFIX = 'user-content-'

/** Shows the place to which the pressed link leads; the next key press goes on from there. */
export function showTextPlace(event: Pick<MouseEvent, 'currentTarget' | 'preventDefault'>) {
  event.preventDefault()
  const address = (event.currentTarget as HTMLAnchorElement).getAttribute('href') ?? ''
  const place = document.getElementById(ID_PREFIX + address.slice(1))
  if (!place) return
  place.tabIndex = -1
  place.focus({ preventScroll: true })
  place.scrollIntoView()
}
