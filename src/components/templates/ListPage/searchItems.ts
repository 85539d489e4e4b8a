const asText = (value: unknown) => (typeof value === 'string' ? value.toLowerCase() : '')

/** The text of an item that is searched. */
export function getSearchText(item: object, keys: string[]) {
  const fields: Record<string, unknown> = { ...item }
  return keys.map(key => asText(fields[key])).join(' ')
}

/** Finds the items whose text contains all words, in any order. Only spaces separate words. */
export function searchItems<Item>(items: Item[], texts: string[], searchString: string, limit = Infinity) {
  const words = searchString.toLowerCase().split(' ')
  const matches: Item[] = []
  for (const [index, item] of items.entries()) {
    if (matches.length >= limit) break
    if (words.every(word => texts[index]?.includes(word))) matches.push(item)
  }
  return matches
}
