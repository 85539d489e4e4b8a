import type { LocationApiItem, LocationItem } from '../types/location'

const toLocationItem = ({ id, name, title, searchableTitle, parent, level, hasChild }: LocationApiItem) => ({
  id,
  name,
  title,
  searchableTitle,
  searchable: title?.toUpperCase(),
  level: level?.level || 1,
  hasChildren: hasChild ?? false,
  parentId: parent?.id ?? undefined,
})

/** A site's locations, sorted by title as the device's language sorts. */
export function toLocationItems(locations: LocationApiItem[]): LocationItem[] {
  const { compare } = new Intl.Collator()
  return locations.map(toLocationItem).toSorted((one, other) => compare(one.title ?? '', other.title ?? ''))
}
