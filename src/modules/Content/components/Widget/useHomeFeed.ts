import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetHomeQuery } from '../../api/contentApi'

/** Shared by both widgets, so that they cause one request. Its failure leaves the home page on screen. */
export function useHomeFeed() {
  const { currentLanguageCode: languageCode } = useLanguage()
  return useGetHomeQuery({ languageCode, siteId: useSite()?.id ?? '', useErrorBoundary: false })
}
