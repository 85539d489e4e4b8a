function createMemoryStorage(): Storage {
  const entries = new Map<string, string>()
  return {
    get length() {
      return entries.size
    },
    key: index => [...entries.keys()][index] ?? null,
    getItem: name => entries.get(name) ?? null,
    setItem: (name, value) => void entries.set(name, value),
    removeItem: name => void entries.delete(name),
    clear: () => entries.clear(),
  }
}

/**
 * A browser that blocks cookies, as some do for a page inside another one, refuses even the look at its storage. The
 * client then has one that lasts as long as the page, or it could not even say what is wrong.
 */
export function provideStorage() {
  for (const name of ['localStorage', 'sessionStorage'] as const) {
    try {
      window[name].getItem('')
    } catch {
      Object.defineProperty(window, name, { value: createMemoryStorage() })
    }
  }
}
