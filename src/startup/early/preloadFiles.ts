import { FALLBACK_LANGUAGE, LOCAL_STORAGE_KEYS } from '@/config/constants'
import { getLastLanguage } from '@/languages/lastLanguage'

/** What the build writes into the page beside the script. */
export interface EarlyFiles {
  home: string[]
  login: string[]
  /** By language. */
  texts: Record<string, string[]>
}

function preload(href: string) {
  const isStyle = href.endsWith('.css')
  const link = document.createElement('link')
  Object.assign(link, { rel: isStyle ? 'preload' : 'modulepreload', as: isStyle ? 'style' : 'script', href })
  link.crossOrigin = ''
  document.head.append(link)
}

/** Fetches the files of the page that the visit most likely begins with. */
export function preloadFiles({ home, login, texts }: EarlyFiles) {
  const isSignedIn = localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)
  const language = getLastLanguage() ?? FALLBACK_LANGUAGE
  for (const file of [...(isSignedIn ? home : login), ...(texts[language] ?? [])]) preload(file)
}
