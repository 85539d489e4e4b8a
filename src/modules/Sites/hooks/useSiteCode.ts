import { useState } from 'react'
import type { QrScanResult } from '@/components/molecules/QrCodeReader/QrCodeReader'
import { useLazyGetSiteByCodeQuery } from '../api/sitesApi'
import { getCodeError } from '../helpers/getCodeError'

interface FoundSite {
  id: string
  name: string
}

/** Finds sites by their code, typed or scanned, and says why when there is none. */
export function useSiteCode(onFound: (site: FoundSite) => unknown) {
  const [getSiteByCode, { isFetching }] = useLazyGetSiteByCodeQuery()
  const [siteCodeError, handleCodeError] = useState<string>()

  async function find(code: string) {
    const { data, error } = await getSiteByCode({ code })
    const site = data?.site
    handleCodeError(site ? undefined : getCodeError(error))
    return site
  }
  return {
    siteCodeError,
    handleCodeError,
    isSiteCodeLocked: isFetching,
    async onValidateSiteCode(code: string, closeCodeDialog: () => void) {
      const site = await find(code)
      if (!site) return
      closeCodeDialog()
      await onFound(site)
    },
    async onScanSiteCode({ response }: QrScanResult, openScannerErrorAlert: () => void) {
      if (!response) return
      const site = await find(response)
      if (site) await onFound(site)
      else openScannerErrorAlert()
    },
  }
}
