/*
 * Turns the locations received from the server into items with defaults for what is missing,
 * sorted for display.
 */
import type { ReceivedItem } from '@/helpers/fillMissing'
import { readItems } from '@/helpers/readItems'
import type { LocationApiItem, LocationItem } from '../types/location'

export type ReceivedLocation = ReceivedItem<LocationApiItem>

/**
 * `searchable` is the title in upper case, so a search text has to be in upper case to match. A
 * level of 0 becomes 1, just like a missing one.
 */
const toLocationItem = ({ id, name, title, searchableTitle, parent, level, hasChild }: ReceivedLocation) => ({
  id,
  name: name ?? title ?? '',
  title: title ?? undefined,
  searchableTitle: searchableTitle ?? undefined,
  searchable: title?.toUpperCase(),
  level: level?.level || 1,
  hasChildren: hasChild ?? false,
  parentId: parent?.id ?? undefined,
})

/** Sorted by title, in the order of the device's language. */
export function toLocationItems(locations: ReceivedLocation[] | null): LocationItem[] {
  // One collator serves all comparisons. Items without a title compare as empty text and come
  // first.
  const { compare } = new Intl.Collator()
  return readItems(locations)
    .map(toLocationItem)
    .toSorted((one, other) => compare(one.title ?? '', other.title ?? ''))
}
