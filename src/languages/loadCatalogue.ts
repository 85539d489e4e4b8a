import { FALLBACK_LANGUAGE } from '@/config/constants'

/** The shared texts: flat, key to text. */
export type RootTextCatalogue = Record<string, string>

/** A module's texts, in groups named after the screens that use them; the group `All` serves every screen. */
export type TextCatalogue = Record<string, RootTextCatalogue>

export type Catalogue = RootTextCatalogue | TextCatalogue

export const DEFAULT_NAMESPACE = 'languages'
const LABEL_KEYS = 'keys'

/** The texts of the first screen; where those of the other modules lie is a file of its own. */
const files = import.meta.glob<Catalogue>(['./*.json', '../modules/Core/languages/*.json'], {
  import: 'default',
})

/** The texts of one language and module; undefined where there are none. */
export async function loadCatalogue(language: string, namespace: string): Promise<Catalogue | undefined> {
  if (language === LABEL_KEYS) {
    const english = await loadCatalogue(FALLBACK_LANGUAGE, namespace)
    return english && withKeysAsTexts(english)
  }
  const folder = namespace === DEFAULT_NAMESPACE ? '.' : `../modules/${namespace}/languages`
  const path = `${folder}/${language}.json`
  const load = files[path] ?? (await import('./moduleCatalogues')).files[path]
  return load?.()
}

function withKeysAsTexts(catalogue: Catalogue): Catalogue {
  const entries = Object.entries(catalogue)
  return Object.fromEntries(
    entries.map(([key, text]) => [key, typeof text === 'string' ? key : withKeysAsTexts(text)]),
  ) as Catalogue
}
