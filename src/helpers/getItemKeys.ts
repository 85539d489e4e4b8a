/**
 * What tells drawn items apart: their own `key`, or else their id. React loses track of two with one key, and servers
 * send an id twice.
 */
export function getItemKeys(items: { id: string; key?: string }[]) {
  const counts = new Map<string, number>()
  return items.map(({ id, key = id }) => {
    const count = counts.get(key) ?? 0
    counts.set(key, count + 1)
    return count === 0 ? key : `${key} ${count}`
  })
}
