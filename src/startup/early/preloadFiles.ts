import { FALLBACK_LANGUAGE, LOCAL_STORAGE_KEYS } from '@/config/constants'
import { getLastLanguage } from '@/languages/lastLanguage'

/** What the build writes into the page beside the script. */
export interface EarlyFiles {
  home: string[]
  login: string[]
  /** By language. */
  texts: Record<string, string[]>
}

function preloadFile(href: string) {
  const isStyle = href.endsWith('.css')
  const link = document.createElement('link')
  Object.assign(link, { rel: isStyle ? 'preload' : 'modulepreload', as: isStyle ? 'style' : 'script', href })
  link.crossOrigin = ''
  document.head.append(link)
}

export const preload = (files: string[] = []) => files.forEach(preloadFile)

/** Fetches the files of the page that the visit most likely begins with. */
export function preloadFiles({ home, login, texts }: EarlyFiles) {
  const isSignedIn = localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)
  const language = getLastLanguage() ?? (isSignedIn ? undefined : FALLBACK_LANGUAGE)
  preload(isSignedIn ? home : login)
  if (language) preload(texts[language])
}
