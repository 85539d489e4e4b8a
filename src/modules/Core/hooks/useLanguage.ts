import { useAppSelector } from '@/store/hooks'
import { languages } from '../languages'

/** The interface language, with its row in the language table when it has one. */
export function useLanguage() {
  const language = useAppSelector(state => state.Shared.language)
  return { ...language, currentLanguage: languages.find(({ code }) => code === language.currentLanguageCode) }
}
