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

/** What a full storage refuses lasts as long as the page, and no older value comes back after it. */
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
 * A browser that blocks cookies, as some do for a page inside another one, refuses even the look at its storage, and a
 * full one takes nothing more. The client then has one that lasts as long as the page, or nobody could sign in.
 */
export function provideStorage() {
  for (const name of ['localStorage', 'sessionStorage'] as const) {
    Object.defineProperty(window, name, { value: openStorage(name) })
  }
}
