import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { defaultLanguages, type LanguageEntry, languages } from '../languages'
import { pagePaths } from '../config'

/** Where the login page's "forgot password" link leads. */
export const getForgottenUrl = () => pagePaths.PasswordForgotten

/** The user name of somebody without an account. */
export const GUEST_USERNAME = 'guest_user'

/** What to offer in an e-mail field for the user that the client knows. */
export const toEmail = (username = '') => (username === GUEST_USERNAME ? '' : username)

export const getStoredEmail = () => localStorage.getItem(LOCAL_STORAGE_KEYS.USER_EMAIL) ?? ''

export const storeEmail = (email: string) => localStorage.setItem(LOCAL_STORAGE_KEYS.USER_EMAIL, email)

function findByBrowserLanguage(tag: string): LanguageEntry | undefined {
  if (tag.length !== 2) return languages.find(({ code }) => code === tag)
  const ofLanguage = languages.filter(({ code }) => code.startsWith(tag))
  return ofLanguage.find(entry => entry.default) ?? ofLanguage[0]
}

/** The language to offer a user who has not chosen one: the browser's, else the geography's, else English. */
export function suggestLanguage(geoCode: string, browserLanguage = navigator.language) {
  const ofGeography = defaultLanguages.find(entry => entry.geoCode === geoCode)?.languageCode
  return findByBrowserLanguage(browserLanguage)?.code ?? ofGeography ?? 'en-US'
}
