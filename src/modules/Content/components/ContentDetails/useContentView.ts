import { useEffect } from 'react'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { trackContentViews } from './trackContentViews'

/** Tracks one view once the article has loaded, and another after a change of site, contract or language. */
export function useContentView(contentTitle = '') {
  const { id: siteId = '', name: siteName = '' } = useSite() ?? {}
  const { id: contractId = '', name: contractName = '' } = useLoginStatus().user.contract ?? {}
  const { currentLanguageCode: language } = useLanguage()

  useEffect(() => {
    if (contentTitle)
      trackContentViews({ contentTitle, siteId, siteName, contractId, contractName, language })
  }, [contentTitle, siteId, siteName, contractId, contractName, language])
}
