import { FALLBACK_LANGUAGE } from '@/config/constants'
import { getTextFile } from './textFile'

/** The shared texts: flat, key to text. */
export type RootTextCatalogue = Record<string, string>

/** A module's texts, in groups named after the screens that use them; the group `All` serves every screen. */
export type TextCatalogue = Record<string, RootTextCatalogue>

export type Catalogue = RootTextCatalogue | TextCatalogue

export const DEFAULT_NAMESPACE = 'languages'
const LABEL_KEYS = 'keys'

/** The modules that have texts. */
declare const TEXT_MODULES: string[]

/** A missing file is told as the build's own imports tell it. */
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

/** The texts of one language and module; undefined where there are none. */
export async function loadCatalogue(language: string, namespace: string): Promise<Catalogue | undefined> {
  if (language === LABEL_KEYS) {
    const english = await loadCatalogue(FALLBACK_LANGUAGE, namespace)
    return english && withKeysAsTexts(english)
  }
  if (import.meta.env.DEV) return importSource(language, namespace)
  return TEXT_MODULES.includes(namespace) ? importTexts(getTextFile(language, namespace)) : undefined
}

function withKeysAsTexts(catalogue: Catalogue): Catalogue {
  const entries = Object.entries(catalogue)
  return Object.fromEntries(
    entries.map(([key, text]) => [key, typeof text === 'string' ? key : withKeysAsTexts(text)]),
  ) as Catalogue
}
