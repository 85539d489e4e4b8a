const KEY = 'lastLanguageCode'

/** The language of the last visit, for use before the stored state has been read. */
export const getLastLanguage = () => localStorage.getItem(KEY) ?? undefined

export const keepLastLanguage = (code: string) => localStorage.setItem(KEY, code)
