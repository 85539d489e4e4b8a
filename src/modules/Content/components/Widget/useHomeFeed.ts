import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetHomeQuery } from '../../api/contentApi'

/** The feed of both widgets, asked for once. When it fails, the home page stays. */
export function useHomeFeed() {
  const { currentLanguageCode: languageCode } = useLanguage()
  return useGetHomeQuery({ languageCode, siteId: useSite()?.id ?? '', useErrorBoundary: false })
}
