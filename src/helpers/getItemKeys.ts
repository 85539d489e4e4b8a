/**
 * React keys for a list: each item's own `key`, or else its id. They are unique also where the server sends an id
 * twice.
 */
export function getItemKeys(items: { id: string; key?: string }[]) {
  const counts = new Map<string, number>()
  return items.map(({ id, key = id }) => {
    const count = counts.get(key) ?? 0
    counts.set(key, count + 1)
    return count === 0 ? key : `${key} ${count}`
  })
}
