const KEY = 'lastLanguageCode'

/** The language of the last visit, for what starts before the stored state has been read. */
export const getLastLanguage = () => localStorage.getItem(KEY) ?? undefined

export function keepLastLanguage(code: string) {
  try {
    localStorage.setItem(KEY, code)
  } catch {
    // The next visit then finds its language a little later.
  }
}
