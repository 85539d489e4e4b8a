import { hasRefreshToken } from '@/api/isLoggedIn'
import { FALLBACK_LANGUAGE } from '@/config/constants'
import { getLastLanguage } from '@/languages/lastLanguage'
import { getTextFile } from '@/languages/textFile'

/** The files of each first screen, from the script element's `data-files`, which the build writes. */
export interface EarlyFiles {
  home: string[]
  login: string[]
}

function preloadFile(href: string) {
  const isStyle = href.endsWith('.css')
  const link = document.createElement('link')
  Object.assign(link, { rel: isStyle ? 'preload' : 'modulepreload', as: isStyle ? 'style' : 'script', href })
  link.crossOrigin = ''
  document.head.append(link)
}

/** Preloads the shared texts and those of Core. */
export const preloadTexts = (language: string) =>
  ['languages', 'Core'].forEach(namespace => preloadFile(getTextFile(language, namespace)))

/** Preloads the files of the likely first page: home for a signed-in user, else the login. */
export function preloadFiles({ home, login }: EarlyFiles) {
  const isSignedIn = hasRefreshToken()
  const language = getLastLanguage() ?? (isSignedIn ? undefined : FALLBACK_LANGUAGE)
  for (const file of isSignedIn ? home : login) preloadFile(file)
  if (language) preloadTexts(language)
}
