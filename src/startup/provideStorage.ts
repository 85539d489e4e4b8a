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
 * Values that a full storage refuses are kept in memory. The stored value is removed, or it would return after a
 * reload.
 */
function withSpareRoom(storage: Storage): Storage {
  const spare = createMemoryStorage()
  const methods: Partial<Storage> = {
    getItem: name => spare.getItem(name) ?? storage.getItem(name),
    setItem(name, value) {
      spare.removeItem(name)
      try {
        storage.setItem(name, value)
      } catch {
        storage.removeItem(name)
        spare.setItem(name, value)
      }
    },
    removeItem(name) {
      spare.removeItem(name)
      storage.removeItem(name)
    },
    clear() {
      spare.clear()
      storage.clear()
    },
  }
  return new Proxy(storage, {
    get(target, name) {
      const member: unknown = Reflect.get(methods, name) ?? Reflect.get(target, name)
      return typeof member === 'function' ? (member.bind(target) as unknown) : member
    },
  })
}

function openStorage(name: 'localStorage' | 'sessionStorage') {
  try {
    const storage = window[name]
    storage.getItem('')
    return withSpareRoom(storage)
  } catch {
    return createMemoryStorage()
  }
}

/**
 * Replaces `localStorage` and `sessionStorage` with versions that fall back to memory. Browsers that block cookies, as
 * some do for embedded pages, throw at any access to them, and full ones at any write: nobody could sign in there.
 */
export function provideStorage() {
  for (const name of ['localStorage', 'sessionStorage'] as const) {
    Object.defineProperty(window, name, { value: openStorage(name) })
  }
}
