import { useAppSelector } from '@/store/hooks'
import { languages } from '../languages'

/** The interface language. `currentLanguage` is its entry in the list of languages, if it has one. */
export function useLanguage() {
  const language = useAppSelector(state => state.Shared.language)
  return { ...language, currentLanguage: languages.find(({ code }) => code === language.currentLanguageCode) }
}
