import { useRef, useState } from 'react'
import type { QrScanResult } from '@/components/molecules/QrCodeReader/QrCodeReader'
import { useLazyGetSiteByCodeQuery } from '../api/sitesApi'
import { getCodeError } from '../helpers/getCodeError'

interface FoundSite {
  id: string
  name: string
}

interface Outcome {
  onSite?: () => void
  onFailure?: () => void
}

/** Looks up sites by a typed or scanned code. */
export function useSiteCode(onFound: (site: FoundSite) => unknown) {
  const [getSiteByCode, { isFetching }] = useLazyGetSiteByCodeQuery()
  const [siteCodeError, setSiteCodeError] = useState<string>()
  const lookup = useRef<{ abort: () => void }>(undefined)

  /** Also aborts the running lookup: the user has changed the code or closed the dialog. */
  function handleCodeError(error?: string) {
    lookup.current?.abort()
    lookup.current = undefined
    setSiteCodeError(error)
  }

  async function find(code: string, { onSite, onFailure }: Outcome) {
    handleCodeError()
    // The dialog shows a failure itself, and the error page must not replace the page below it.
    const ownLookup = getSiteByCode({ code, useErrorBoundary: 'reportOnly' })
    lookup.current = ownLookup
    const { data, error } = await ownLookup
    if (lookup.current !== ownLookup) return
    if (data?.site) {
      onSite?.()
      await onFound(data.site)
    } else {
      setSiteCodeError(getCodeError(error))
      onFailure?.()
    }
  }
  return {
    siteCodeError,
    handleCodeError,
    isSiteCodeLocked: isFetching,
    onValidateSiteCode: (code: string, closeCodeDialog: () => void) =>
      find(code, { onSite: closeCodeDialog }),
    onScanSiteCode: ({ response }: QrScanResult, openScannerErrorAlert: () => void) =>
      response && find(response, { onFailure: openScannerErrorAlert }),
  }
}
