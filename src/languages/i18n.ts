import { type Catalogue, DEFAULT_NAMESPACE, FALLBACK_LANGUAGE, loadCatalogue } from './loadCatalogue'

let language = FALLBACK_LANGUAGE
let wantedLanguage = language
/** Changes whenever a lookup may answer differently, so that screens know when to ask again. */
let version = 0
const namespaces = new Set([DEFAULT_NAMESPACE])
const loads = new Map<string, Promise<void>>()
const catalogues = new Map<string, Catalogue>()
const listeners = new Set<() => void>()

function notify() {
  version++
  for (const listener of listeners) listener()
}

function load(code: string, namespace: string) {
  const id = `${code}/${namespace}`
  const running = loads.get(id)
  if (running) return running
  const loading = loadCatalogue(code, namespace).then(
    catalogue => {
      if (!catalogue) return
      catalogues.set(id, catalogue)
      notify()
    },
    (error: unknown) => {
      loads.delete(id)
      console.error(`The texts ${id} did not load`, error)
    },
  )
  loads.set(id, loading)
  return loading
}

const loadAll = (code: string) => Promise.all([...namespaces].map(namespace => load(code, namespace)))

function readText(catalogue: Catalogue | undefined, key: string): string | undefined {
  if (!catalogue) return undefined
  const entry = Object.hasOwn(catalogue, key) ? catalogue[key] : undefined
  if (typeof entry === 'string') return entry
  const [name = ''] = key.split('.', 1)
  const group = Object.hasOwn(catalogue, name) ? catalogue[name] : undefined
  return typeof group === 'object' ? readText(group, key.slice(name.length + 1)) : undefined
}

/** The texts of the current language, backed by English; a lookup never waits for one that is still on its way. */
export const i18n = {
  get language() {
    return language
  },

  /** Shows the new language once its texts are here; the last call wins. */
  async changeLanguage(code: string) {
    wantedLanguage = code
    await loadAll(code)
    if (wantedLanguage !== code || language === code) return
    language = code
    notify()
  },

  /** Fetches a module's texts, so that its first screen opens with them. */
  async loadNamespace(namespace: string) {
    namespaces.add(namespace)
    await Promise.all([load(FALLBACK_LANGUAGE, namespace), load(wantedLanguage, namespace)])
  },

  find(namespace: string, key: string) {
    return (
      readText(catalogues.get(`${language}/${namespace}`), key) ??
      readText(catalogues.get(`${FALLBACK_LANGUAGE}/${namespace}`), key)
    )
  },

  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },

  getVersion: () => version,
}
