const asText = (value: unknown) => (typeof value === 'string' ? value.toLowerCase() : '')

/** The text in which an item's words are looked for. */
export function getSearchText(item: object, keys: string[]) {
  const fields: Record<string, unknown> = { ...item }
  return keys.map(key => asText(fields[key])).join(' ')
}

/** Finds the items whose text holds every word, in any order. Words are parted by spaces alone. */
export function searchItems<Item>(items: Item[], texts: string[], searchString: string, limit = Infinity) {
  const words = searchString.toLowerCase().split(' ')
  const matches: Item[] = []
  for (const [index, item] of items.entries()) {
    if (matches.length >= limit) break
    if (words.every(word => texts[index]?.includes(word))) matches.push(item)
  }
  return matches
}
