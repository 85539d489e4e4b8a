/*
 * Finds the place that belongs to an asset code in two requests, first for the asset and then for
 * the list of sites, and passes it to onAsset. A lookup starts from the effect on the URL's code
 * or from the scan handler that the hook returns. Both go through lookUp, which shares one ref
 * between overlapping lookups, so that an outdated one ends silently. Failures end in a toast
 * instead of a call to onAsset.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { isAborted } from '@/api/isAborted'
import type { QrScanResult } from '@/components/molecules/QrCodeReader/QrCodeReader'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { toast } from '@/telemetry/toast'
import {
  type AssetInformation,
  useLazyGetAssetInformationQuery,
  useLazyGetServiceRequestsSitesQuery,
} from '../../api/serviceRequestGatewayApi'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

const FOREIGN_SITE = 403

const FAILURES: Partial<Record<number, { toastId: string; textKey: string }>> = {
  [FOREIGN_SITE]: { toastId: 'forbidden-error-toast', textKey: 'Ref: Forbidden error' },
  404: { toastId: 'invalid-error-toast', textKey: 'Ref: Invalid error' },
}
const NOT_LOADED = { toastId: 'asset-error-toast', textKey: 'Something went wrong, data not loaded' }

/** The code in a scanned link's query. */
const readAssetCode = (link: string) => new URLSearchParams(link.split('?')[1]).get('code')

/** Looks up an asset's location by its code, which comes from the page's URL or from a scanned link. */
export function useAssetCode(
  readCode: string | undefined,
  onAsset: (asset: AssetInformation, siteName?: string) => void,
) {
  const label = useServiceRequestTranslation('ManualDescribe')
  const [getAssetInformation] = useLazyGetAssetInformationQuery()
  const [getSites] = useLazyGetServiceRequestsSitesQuery()
  const addressCode = useQueryParams().get('code')
  // Each lookup writes its code here and compares it after each wait. A ref is needed because
  // running lookups must see the newest value, which a state variable in their closure would not
  // give them.
  const latestCodeRef = useRef<string>(undefined)

  function showFailure(status: unknown) {
    // A status of 404 picks its own text. A textual status such as 'FETCH_ERROR' becomes NaN, and
    // an error without a status arrives as false and becomes 0; neither has an entry, so both get
    // NOT_LOADED.
    const { toastId, textKey } = FAILURES[Number(status)] ?? NOT_LOADED
    toast.error(label(textKey), {
      toastId,
      position: 'top-center',
      closeOnClick: true,
      draggable: false,
      closeButton: false,
    })
  }

  async function lookUp(code: string) {
    latestCodeRef.current = code
    // The second argument makes RTK Query prefer a cached answer. The call resolves with an error
    // rather than throwing it, so no try block is needed.
    const { data, error } = await getAssetInformation(code, true)
    if (latestCodeRef.current !== code) return
    if (!data) {
      if (error && !isAborted(error)) showFailure('status' in error && error.status)
      return
    }
    const { data: sites } = await getSites(undefined, true)
    if (latestCodeRef.current !== code) return
    const site = sites?.find(({ id }) => id === data.siteId)
    // If the sites couldn't be loaded, the asset is still accepted, without a site name. Only a
    // loaded list that lacks the site rejects it: with the sites A and B, an asset of C ends as
    // FOREIGN_SITE.
    if (!sites || site) onAsset(data, site?.name)
    else showFailure(FOREIGN_SITE)
  }

  const lookUpAddressCode = useEffectEvent((code: string) => {
    // A code that the caller has already read isn't looked up again. The effect event sees the
    // current readCode without making it a reason to rerun the effect.
    if (code !== readCode) void lookUp(code)
  })
  useEffect(() => {
    if (addressCode) lookUpAddressCode(addressCode)
    // An answer that comes later would replace the place that the user has gone on with.
    return () => void (latestCodeRef.current = undefined)
  }, [addressCode])

  return ({ response }: QrScanResult) => {
    // The scanner has shown its failure itself.
    if (response === undefined) return
    // 'page?code=A1' gives 'A1'. A link without a query gives null, which is reported like an
    // unknown asset.
    const code = readAssetCode(response)
    if (code) void lookUp(code)
    else showFailure(404)
  }
}
