/**
 * Removes the items of an answer that have no id, and duplicates. If ids are not unique among all items, `getKey` has
 * to return a key that is.
 */
export function readItems<Item extends { id: string }>(
  items: (Item | null)[] | null | undefined,
  getKey = ({ id }: Item) => id,
) {
  const known = (items ?? []).filter(item => item !== null && Boolean(item.id)) as Item[]
  return [...new Map(known.map(item => [getKey(item), item])).values()]
}
