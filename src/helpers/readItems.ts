/**
 * The items of an answer that a list can show: each has an id, and none is there twice. Where ids are only unique
 * within something else, the caller names what tells the items apart.
 */
export function readItems<Item extends { id: string }>(
  items: (Item | null)[] | null | undefined,
  getKey = ({ id }: Item) => id,
) {
  const known = (items ?? []).filter(item => item !== null && Boolean(item.id)) as Item[]
  return [...new Map(known.map(item => [getKey(item), item])).values()]
}
