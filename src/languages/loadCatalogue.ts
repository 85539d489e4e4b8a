import { FALLBACK_LANGUAGE } from '@/config/constants'
import { getTextFile } from './textFile'

/** The shared texts, by key. */
export type RootTextCatalogue = Record<string, string>

/** A module's texts, grouped by the component that uses them. The group `All` is for all components. */
export type TextCatalogue = Record<string, RootTextCatalogue>

export type Catalogue = RootTextCatalogue | TextCatalogue

export const DEFAULT_NAMESPACE = 'languages'
const LABEL_KEYS = 'keys'

/** The ids of the modules that have texts, and the languages that these are in; defined by the build. */
declare const TEXT_MODULES: string[]
declare const TEXT_LANGUAGES: string[]

/** Reports a missing file with the same event as Vite's own imports, for `reloadForRemovedFiles`. */
async function importTexts(address: string) {
  try {
    return ((await import(/* @vite-ignore */ address)) as { default: Catalogue }).default
  } catch (payload) {
    window.dispatchEvent(Object.assign(new Event('vite:preloadError'), { payload }))
    throw payload
  }
}

async function importSource(language: string, namespace: string) {
  const sources = import.meta.glob<Catalogue>(['./*.json', '../modules/*/languages/*.json'], {
    import: 'default',
  })
  const folder = namespace === DEFAULT_NAMESPACE ? '.' : `../modules/${namespace}/languages`
  return sources[`${folder}/${language}.json`]?.()
}

/** A module's texts in one language; undefined if there are none. */
export async function loadCatalogue(language: string, namespace: string): Promise<Catalogue | undefined> {
  if (language === LABEL_KEYS) {
    const english = await loadCatalogue(FALLBACK_LANGUAGE, namespace)
    return english && withKeysAsTexts(english)
  }
  if (import.meta.env.DEV) return importSource(language, namespace)
  const hasTexts = TEXT_MODULES.includes(namespace) && TEXT_LANGUAGES.includes(language)
  return hasTexts ? importTexts(getTextFile(language, namespace)) : undefined
}

function withKeysAsTexts(catalogue: Catalogue): Catalogue {
  const entries = Object.entries(catalogue)
  return Object.fromEntries(
    entries.map(([key, text]) => [key, typeof text === 'string' ? key : withKeysAsTexts(text)]),
  ) as Catalogue
}
