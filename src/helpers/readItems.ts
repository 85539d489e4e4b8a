/** The items of an answer that a list can show: each has an id, and none is there twice. */
export function readItems<Item extends { id: string }>(items: (Item | null)[] | null | undefined) {
  const known = (items ?? []).filter(item => item !== null && Boolean(item.id)) as Item[]
  return [...new Map(known.map(item => [item.id, item])).values()]
}
