import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { defaultLanguages, type SupportedLanguage, languages } from '../languages'
import { pagePaths } from '../config'

export const getForgottenUrl = () => pagePaths.PasswordForgotten

/** The user name of all guests. */
export const GUEST_USERNAME = 'guest_user'

/** The initial value of an e-mail field. A guest's user name is not an e-mail. */
export const toEmail = (username = '') => (username === GUEST_USERNAME ? '' : username)

export const getStoredEmail = () => localStorage.getItem(LOCAL_STORAGE_KEYS.USER_EMAIL) ?? ''

export const storeEmail = (email: string) => localStorage.setItem(LOCAL_STORAGE_KEYS.USER_EMAIL, email)

function findByBrowserLanguage(tag: string): SupportedLanguage | undefined {
  if (tag.length !== 2) return languages.find(({ code }) => code === tag)
  const ofLanguage = languages.filter(({ code }) => code.startsWith(tag))
  return ofLanguage.find(entry => entry.default) ?? ofLanguage[0]
}

/** The default language: the browser's, else the geography's, else English. */
export function suggestLanguage(geoCode: string, browserLanguage = navigator.language) {
  const ofGeography = defaultLanguages.find(entry => entry.geoCode === geoCode)?.languageCode
  return findByBrowserLanguage(browserLanguage)?.code ?? ofGeography ?? 'en-US'
}
