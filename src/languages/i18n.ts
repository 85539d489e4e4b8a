import { logError } from '@/telemetry/logError'
import { FALLBACK_LANGUAGE } from '@/config/constants'
import { type Catalogue, DEFAULT_NAMESPACE, loadCatalogue } from './loadCatalogue'

/** The texts that have loaded, in the current language or else in English. */
export interface Texts {
  find: (namespace: string, key: string) => string | undefined
}

/** Every component requests its texts when it mounts. Without this pause, each would send a request while offline. */
const PAUSE_AFTER_FAILURE = 5000

let language = FALLBACK_LANGUAGE
let wantedLanguage = language
let texts: Texts = { find }
const namespaces = new Set([DEFAULT_NAMESPACE])
const loads = new Map<string, Promise<boolean>>()
const failedLoads = new Set<string>()
const catalogues = new Map<string, Catalogue>()
const listeners = new Set<() => void>()

function readText(catalogue: Catalogue | undefined, key: string): string | undefined {
  if (!catalogue) return undefined
  const entry = Object.hasOwn(catalogue, key) ? catalogue[key] : undefined
  if (typeof entry === 'string') return entry
  const [name = ''] = key.split('.', 1)
  const group = Object.hasOwn(catalogue, name) ? catalogue[name] : undefined
  return typeof group === 'object' ? readText(group, key.slice(name.length + 1)) : undefined
}

/**
 * Also searches the language that is still loading: for a page that opens during a change, only its texts were
 * requested.
 */
function find(namespace: string, key: string) {
  for (const code of [language, wantedLanguage, FALLBACK_LANGUAGE]) {
    const text = readText(catalogues.get(`${code}/${namespace}`), key)
    if (text !== undefined) return text
  }
  return undefined
}

function announceNewTexts() {
  texts = { find }
  for (const listener of listeners) listener()
}

function forgetFailure(id: string) {
  if (failedLoads.delete(id)) loads.delete(id)
}

async function fetchCatalogue(code: string, namespace: string) {
  const id = `${code}/${namespace}`
  try {
    const catalogue = await loadCatalogue(code, namespace)
    if (!catalogue) return false
    catalogues.set(id, catalogue)
    announceNewTexts()
    return true
  } catch (error) {
    failedLoads.add(id)
    setTimeout(() => forgetFailure(id), PAUSE_AFTER_FAILURE)
    logError(`The texts ${id} did not load`, error)
    return false
  }
}

/** Resolves with whether these texts are available. */
function load(code: string, namespace: string) {
  const id = `${code}/${namespace}`
  const loading = loads.get(id) ?? fetchCatalogue(code, namespace)
  loads.set(id, loading)
  return loading
}

async function loadTexts(namespace: string) {
  if (!(await load(wantedLanguage, namespace))) await load(FALLBACK_LANGUAGE, namespace)
}

export const i18n = {
  /** Switches when the new language's texts have loaded. The last call wins. */
  changeLanguage: async (code: string) => {
    wantedLanguage = code
    await Promise.all([...namespaces].map(loadTexts))
    if (wantedLanguage !== code || language === code) return
    language = code
    announceNewTexts()
  },

  /** Loads a module's texts, so that its first page opens with them. */
  loadNamespace: async (namespace: string) => {
    namespaces.add(namespace)
    await Promise.all([DEFAULT_NAMESPACE, namespace].map(loadTexts))
  },

  /** The same for a module that the user opens: they may have pressed "Retry", so it waits for no pause to end. */
  openNamespace: (namespace: string) => {
    for (const code of [wantedLanguage, FALLBACK_LANGUAGE]) forgetFailure(`${code}/${namespace}`)
    return i18n.loadNamespace(namespace)
  },

  /** A new object after every change of texts or language, for `useSyncExternalStore`. */
  getTexts: () => texts,

  subscribe: (listener: () => void) => {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
