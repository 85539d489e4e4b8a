import { hasRefreshToken } from '@/api/isLoggedIn'
import { FALLBACK_LANGUAGE } from '@/config/constants'
import { getLastLanguage } from '@/languages/lastLanguage'
import { getTextFile } from '@/languages/textFile'

/** What the build writes into the page beside the script. */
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

/** The shared texts and those of the frame. */
export const preloadTexts = (language: string) =>
  ['languages', 'Core'].forEach(namespace => preloadFile(getTextFile(language, namespace)))

/** Fetches the files of the page that the visit most likely begins with. */
export function preloadFiles({ home, login }: EarlyFiles) {
  const isSignedIn = hasRefreshToken()
  const language = getLastLanguage() ?? (isSignedIn ? undefined : FALLBACK_LANGUAGE)
  for (const file of isSignedIn ? home : login) preloadFile(file)
  if (language) preloadTexts(language)
}
